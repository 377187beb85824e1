import type { StepTexts } from '../stepTextTypes';

export const es: StepTexts = {
  steps: {
    any: [
      'Escribe en una frase cómo sabrás que está terminado',
      'Haz una lista de las partes que tiene',
      'Saca lo que necesitas para la primera parte',
      'Haz la primera parte',
      'Mira lo que queda y elige la siguiente parte',
    ],
    papers: [
      'Pon sobre la mesa todo lo que tenga que ver con ello',
      'Lee lo que piden y marca lo que falta',
      'Rellena todo lo que ya sabes',
      'Consigue los papeles y números que faltan',
      'Repásalo una vez, envíalo y guarda una copia',
    ],
    tidying: [
      'Coge una bolsa y mete dentro lo que sea basura',
      'Elige un rincón y vacía solo ese',
      'Haz tres montones: se queda, va a otro sitio, se puede ir',
      'Pasa un trapo por el hueco vacío',
      'Vuelve a colocar solo lo que se queda',
    ],
    writing: [
      'Abre una página en blanco y escribe una frase, aunque sea mala',
      'Apunta los tres puntos que importan',
      'Desarrolla cada uno sin corregir nada',
      'Léelo entero y quita lo que nadie necesita',
      'Ponle un principio y un final, y envíalo',
    ],
    call: [
      'Busca el número y ponlo delante de ti',
      'Escribe en una frase lo que quieres',
      'Ten a mano tu calendario y un bolígrafo',
      'Llama. Si nadie contesta, decide cuándo volver a intentarlo',
      'Apunta en tu calendario lo que hayáis acordado',
    ],
    study: [
      'Abre tu libro o tus apuntes por la primera página',
      'Marca lo que ya sabes y lo que todavía no',
      'Trabaja en un solo apartado durante 25 minutos',
      'Cierra el libro y explícalo con tus palabras',
      'Apunta lo que sigue sin estar claro para la próxima vez',
    ],
    shopping: [
      'Mira lo que tienes y escribe una lista corta',
      'Decide cuánto puede costar',
      'Elige la única tienda en la que vas a mirar',
      'Compra lo que está en la lista y nada más',
      'Guárdalo en su sitio y conserva el tique',
    ],
    journey: [
      'Escribe adónde vas, desde cuándo y hasta cuándo',
      'Comprueba los billetes, los papeles y dónde dormirás',
      'Escribe la lista del equipaje',
      'Mete en la maleta lo que no vas a necesitar antes de salir',
      'Deja llaves, papeles y cargador junto a la puerta',
    ],
    exercise: [
      'Ponte las zapatillas y ropa cómoda',
      'Llena una botella de agua',
      'Empieza con cinco minutos suaves',
      'Haz la parte principal, más despacio de lo que podrías',
      'Estira, bebe algo y siéntete bien por ello',
    ],
  },
  start: [
    'Pon un temporizador de cinco minutos y empieza',
    'Cuando suene, para o sigue: las dos cosas cuentan',
  ],
  tips: [
    'Solo tienes que empezar, no terminar.',
    'Si el primer paso aún te parece grande, haz la mitad.',
    'Mal hecho es un buen comienzo. Ya habrá tiempo de mejorarlo.',
  ],
  done: 'He dividido «{title}» en {count} pasos pequeños.',
  hasSteps: 'Esta tarea ya tiene sus pasos',
};

import type { SmallTalk } from '.';

export const es: SmallTalk = {
  crisis: [
    'Gracias por decírmelo. Siento mucho que duela tanto. Ahora mismo mereces tener a una persona de verdad a tu lado. Llama a emergencias o a una línea de ayuda, o ve con alguien de confianza, y cuéntale lo que me has dicho. ¿Estás a salvo en este momento?',
  ],
  safe: [
    'Me alegra que estés a salvo. Aun así, habla hoy con alguien: un amigo, un médico o una línea de ayuda. Mientras tanto, aquí estoy.',
  ],
  unsafe: [
    'Llama ahora, antes que nada: a emergencias o a alguien que pueda estar contigo en unos minutos. No hace falta explicar mucho, basta con «no estoy a salvo».',
  ],
  picture: [
    '¡Gracias por la foto! Mis ojos todavía no son lo bastante buenos para verla. ¿Qué se ve y qué hacemos con ella?',
  ],
  greeting: [
    '¡Hola{name}! Qué bien verte. ¿Qué tienes en la cabeza?',
    '¡Hola{name}! ¿Miramos tu día o charlamos un poco?',
  ],
  howAreYou: ['¡Bien, gracias por preguntar! ¿Y tú, de verdad, del cero al diez?'],
  thanks: ['Siempre. Para eso estoy.', '¡De nada! Lo difícil lo has hecho tú.'],
  goodNight: ['¡Buenas noches! Lo que queda puede esperar en la lista.'],
  abilities: [
    'Yo recuerdo tus tareas para que tu cabeza no tenga que hacerlo. Escribe como hablas:\n\n- «Añade comprar leche mañana a las 9»\n- «¿Qué tengo hoy?»\n- «Aplaza el dentista al viernes»\n- «He terminado la colada»\n\nY cuando todo sea demasiado, podemos simplemente hablar.',
  ],
  stuck: [
    'Empezar es lo más difícil, y no es pereza. Hagámoslo diminuto: ¿cuál es el primer movimiento? Solo ese.',
  ],
  overwhelmed: [
    'Es demasiado para una sola cabeza. Vamos a vaciarla: escríbemelo todo, una cosa por línea. Lo pongo en tu lista y elegimos solo una.',
  ],
  tired: [
    'Entonces hoy no hacen falta hazañas. Agua, algo de comer, diez minutos de nada. ¿Qué puede esperar a mañana?',
  ],
  sad: ['Siento que ahora pese tanto. No tienes que arreglarlo ya. ¿Quieres contarme qué ha pasado?'],
  question: [
    'Eso se me escapa, y prefiero no inventar. ¿Lo pongo en tu lista para que lo busques con calma?',
  ],
  okay: ['Muy bien. ¿Qué miramos ahora?'],
  no: ['No pasa nada. Aquí estoy si se te ocurre algo.'],
  laugh: ['¡Ja, qué bien que te rías!'],
  listening: [
    'Estoy contigo. ¿Qué haría un poco más fáciles los próximos diez minutos?',
    'Gracias por contármelo. ¿Lo convertimos en un pasito o prefieres simplemente hablar?',
    'Es mucho para una sola cabeza. ¿Qué es lo que más ruido hace ahora mismo?',
  ],
  buttons: ['¿Qué tengo hoy?', '¿Qué puedes hacer?'],
};

/**
 * Supplies the Spanish about page under the same keys as the English one, so either locale answers
 * the same lookups. Keys and the version slot stay in English, because translating the name inside
 * the braces would cut it off from its value; 2.1.0 gives "Versión 2.1.0". The wording isn't a
 * line-by-line copy: feature headings are longer, and some bodies say a little more. The layout
 * does match, with a bullet and heading before the line break and the body after it. Single quotes
 * enclose the long texts, so the double quotes around spoken examples need no escaping.
 */
export default {
  about: {
    title: 'Acerca de Corvanta',
    tagline: 'Compañero de IA diseñado especialmente para TDAH y mentes ocupadas',
    version: {
      label: 'Versión {{version}}',
    },
    mission: {
      title: '🎯 Nuestra Misión',
      description:
        'Corvanta es un compañero de IA para el TDAH y las mentes ocupadas: tú chateas y él te ayuda con tus tareas y a encontrar tu enfoque.\n\nHola, soy Robin y tengo TDAH. Durante años compré agendas, llené tres páginas y las perdí debajo del siguiente buen propósito. Sabía lo que quería hacer; lo difícil era empezar, y también perdonarme cuando no lo conseguía.\n\nAsí que creé el compañero que me hacía falta: alguien que recuerda lo que digo, me da un paso pequeño a la vez y nunca juzga. Ojalá a ti te resulte igual de cercano.',
    },
    features: {
      title: '✨ Cómo Corvanta AI Te Ayuda',
      clear_mind:
        '• Despeja Tu Mente, Solo Chateando\nDi o escribe lo que se te ocurra, como si hablaras con un amigo. Basta con "Recuérdame llamar al dentista mañana a las diez" y ya tienes la cabeza libre. De lo demás nos acordamos nosotros.',
      crush_procrastination:
        '• Vence la Procrastinación con IA\n¿Una tarea tan grande que no sabes por dónde empezar? La IA la divide en pasos pequeños y claros. Tú solo tienes que mirar el siguiente.',
      find_flow:
        '• Encuentra Tu Flujo con "Codo con Codo"\nUna pantalla de enfoque sin distracciones y una IA que te anima desde el primer minuto hasta el último.',
      life_copilot:
        '• Tu Copiloto de Vida para Mentes Ocupadas\nEl gestor de suscripciones te avisa antes del próximo cargo, y la nevera muestra qué conviene comer primero. Dos cosas menos en las que pensar.',
      visualize_progress:
        '• Visualiza Tu Progreso, Alimenta Tu Motivación\nLos mapas de calor y las estadísticas muestran lo que de verdad has hecho, sobre todo los días en que parece que no fue nada. Cada avance a la vista da ganas del siguiente.',
    },
    personal_note: {
      title: '💪 Nota Personal',
      description:
        'Crear Corvanta cambió primero mis propios días. Antes lograba unas dos horas buenas de trabajo; con pasos pequeños y alguien a mi lado, ahora son casi seis.\n\nTe deseo lo mismo: más cosas hechas, menos culpa y una noche que sea de verdad tuya.',
    },
    changelog: {
      title: '📝 Registro de Cambios',
      load_failed: 'Error al cargar, intenta de nuevo más tarde',
    },
    contact: {
      title: '📧 Contáctanos',
      description:
        'Nos encanta recibir tus comentarios, preguntas y sugerencias. Escríbenos cuando quieras: leemos todos los mensajes.',
      website_label: 'Sitio Web:',
      email_label: 'Email:',
      email: 'support@corvanta.example',
      website_copied: 'Sitio web copiado al portapapeles',
      email_copied: 'Email copiado al portapapeles',
      copy_failed: 'Error al copiar',
    },
  },
};

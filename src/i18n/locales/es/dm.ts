/**
 * Spanish wording for direct messages: the conversation list, user search and feedback threads.
 * Each feedback type has an automatic reply with the same suffix (bug, feature, other), so a new
 * type needs both a label and a reply. The bug and feature replies use \n for numbered questions
 * and blank lines, which means they have to be displayed with line breaks kept; otherwise the list
 * collapses into one paragraph.
 */
export default {
  dm: {
    entry_title: 'Mensajes directos',
    entry_desc: 'Chatea con otros usuarios de Corvanta',
    list_title: 'Mensajes directos',
    list_empty_title: 'Sin conversaciones aún',
    list_empty_subtitle: 'Busca usuarios para iniciar una conversación.',
    list_load_failed_title: 'No se pueden cargar los mensajes',
    list_load_failed_desc: 'Por favor, inténtalo de nuevo más tarde.',
    unknown_user: 'Usuario desconocido',
    no_messages: 'Sin mensajes aún',
    search_placeholder: 'Buscar por nombre o correo',
    search_no_results: 'No se encontraron usuarios',
    create_failed_title: 'No se puede iniciar la conversación',
    create_failed_desc: 'Por favor, inténtalo de nuevo más tarde.',
    feedback_bug: 'Reportar bug',
    feedback_feature: 'Sugerencia',
    feedback_other: 'Otro',
    auto_reply_bug:
      '¡Gracias por avisarnos! Cuéntanos el problema con detalle:\n\n1. ¿Qué pasa?\n2. ¿Cómo podemos reproducirlo?\n3. ¿Qué esperabas que pasara?\n\n¡Las capturas de pantalla ayudan mucho!',
    auto_reply_feature:
      '¡Gracias por tu sugerencia! Cuéntanos qué función te gustaría:\n\n1. ¿Qué quieres conseguir?\n2. ¿Qué problema te resolvería?\n\n¡Tus ideas nos importan!',
    auto_reply_other: '¡Hola! ¿En qué puedo ayudarte? Cuéntame tus preguntas o ideas.',
    select_feedback_type: 'Selecciona el tipo de feedback',
  },
};

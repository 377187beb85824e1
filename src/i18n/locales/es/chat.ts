/**
 * Spanish wording for the AI chat, from greetings and voice calls to tool progress and preview
 * cards. Greetings come in pairs, and the _plain form serves when there is no name to insert.
 * Prompts such as plan_prompt are phrased as the user speaking, unlike the short action labels
 * beside them. Units differ by string: rain_chance adds its own percent sign, so it takes 40 and
 * not '40%', while feels_like adds none and its value must carry the unit. Durations are split
 * before formatting, so 125 seconds needs minutes 2 and seconds 5 to read '2 min 5 s'. Tool keys
 * keep their exact spelling: send_sticker under streaming_tool, sendSticker under process.tool.
 */
export default {
  chat: {
    title: 'Corvanta IA',
    input_placeholder: '@tarea',
    initial_message: '¡Hola! Soy tu asistente de IA. ¿Qué necesitas hacer hoy?',
    network_error: 'Error de Red',
    focus_completion_prompt:
      '¡Excelente! Acabas de completar una sesión de enfoque para "{{taskTitle}}". Cuéntame en una oración lo que lograste.',
    mic_permission_desc:
      'Corvanta necesita acceso a tu micrófono para la entrada de voz. Activa el permiso en la configuración del sistema.',
    go_settings: 'Ir a Configuración',
    transcribing: 'Transcribiendo...',
    voice_conv_title: 'Chat de voz',
    voice_picker_title: 'Elegir voz',
    voice_picker_sample:
      '¡Hola, ya estás aquí! Soy {{name}}. ¿Cómo va tu día? Si quieres charlar o sacar algo adelante, aquí estoy.',
    voice_session_call_duration: 'Duración de la llamada {{duration}}',
    hold_to_speak: 'Mantén para Hablar',
    image_permission_message:
      'Corvanta necesita acceso a tus fotos para enviar imágenes. Por favor, habilita el permiso en la configuración del sistema.',
    camera_permission_message:
      'Corvanta necesita acceso a tu cámara para tomar fotos. Por favor, habilita el permiso en la configuración del sistema.',
    action_plan: 'Planificar',
    action_brainstorm: 'Lluvia de ideas',
    web_search: 'Búsqueda web',
    plan_prompt: 'Ayúdame a hacer un plan',
    brainstorm_prompt: 'Hagamos una lluvia de ideas',
    quote_you: 'Tú',
    quote_ai: 'IA',
    quote_image: '[Imagen]',
    feedback: 'Reportar',
    feedback_feature_ai_chat: 'Chat IA',
    feedback_feature_quillbeam: 'Trabajo',
    feedback_success: 'Comentario enviado, gracias!',
    focus_default_praise:
      'Acabo de terminar una sesión de concentración. ¿Puedes resumir lo que hice y darme ánimos?',
    preview: {
      task: {
        overdue: 'Vencida',
        today: 'Hoy',
        tomorrow: 'Mañana',
        days_later: 'En {{days}} días',
        invalid_date: 'Fecha no válida',
      },
      recurring: {
        timezone: 'Zona horaria: {{timezone}}',
      },
      decomposition: {
        subtasks_created: '{{count}} subtareas creadas',
        and_more: 'y {{count}} más...',
      },
      subscription: {
        starts_in_days: 'Comienza en {{days}} días',
        renews_in_days: 'Se renueva en {{days}} días',
        renews_on_date: 'Se renueva el {{date}}',
      },
      fridge: {
        expires_soon: 'Por Vencer',
      },
    },
    privacy: {
      title: 'Chat privado',
    },
    new_chat_greeting: {
      late_night: '¿Aún por aquí, {{name}}?',
      late_night_plain: '¿Aún por aquí?',
      morning: 'Buenos días, {{name}}',
      morning_plain: 'Buenos días',
      noon: 'Hola, {{name}}',
      noon_plain: 'Hola',
      afternoon: 'Buenas tardes, {{name}}',
      afternoon_plain: 'Buenas tardes',
      evening: 'Buenas noches, {{name}}',
      evening_plain: 'Buenas noches',
    },
    model_desc: {
      gemini_3: 'Mejor en general',
      gemini_3_thinking: 'Pensamiento',
      gpt_5_6_terra: 'Pensamiento',
      gpt_6_sol: 'Más reciente',
    },
    conversation: {
      main_chat: 'Chat Principal',
      new_conversation: 'Nueva conversación',
      search_match_count: '{{count}} coincidencias',
    },
    quillbeam_tags: {
      used_tools: '{{count}} herramientas usadas',
      tool_generic: 'Herramienta: {{name}}',
      more_count: '{{count}} más',
    },
    streaming_status: {
      thinking: 'Entendiendo tu solicitud...',
      thinking_read: 'Claro, déjame revisar eso...',
      tool_start: 'Iniciando {{tool}}...',
      tool_done: '{{tool}} finalizado',
      tool_retry: 'Reintentando {{tool}}...',
      tool_chain: 'Continuando con {{tool}}...',
    },
    streaming_tool: {
      run_tool: 'Ejecutar herramienta',
      query_fridge: 'Consultar refrigerador',
      send_sticker: 'Enviar sticker',
    },
    weather: {
      title: 'Tiempo',
      rain_chance: 'Lluvia {{value}}%',
      feels_like: 'Sensación {{value}}',
    },
    ux: {
      reconnecting: 'Reconectando…',
      thinking: 'Pensando',
      waiting_1: 'Sigo pensándolo con calma',
      waiting_2: 'Hay bastante, lo estoy ordenando',
      waiting_3: 'Casi listo, gracias por esperar',
      code: 'código',
      image_uploading_hint: 'Subiendo imágenes…',
      suggestions: {
        plan_today_label: 'Ordenar mi día',
        stuck_task_label: 'Desatascar una tarea',
        small_goal_label: 'Fijar una meta para esta semana',
        check_in_label: 'Hablar de cómo estoy',
      },
    },
    process: {
      worked_for: 'Procesado en {{duration}}',
      seconds: '{{count}} s',
      minutes: '{{count}} min',
      minutes_seconds: '{{minutes}} min {{seconds}} s',
      separator: ', ',
      tool: {
        sendSticker: 'Eligiendo un sticker',
      },
    },
    rating: {
      title: '¿Qué tal esta respuesta?',
      menu: 'Valorar',
    },
    reaction: {
      a11y: 'La IA reaccionó con {{emoji}}',
    },
    rewrite: {
      regenerate: 'Regenerar',
      edit: 'Editar',
    },
  },
};

/**
 * German text for the chat screen, from input and voice calls to previews, weather and message
 * editing. Tokens differ in what they must carry: `rain_chance` adds the percent sign itself, so
 * 40 gives "Regen 40 %", while `feels_like` adds no unit, so its value has to bring one. Under
 * `process`, 2 minutes and 5 seconds give "2 min 5 s", which fits the `duration` slot of
 * `worked_for` as "2 min 5 s gearbeitet". The blank inside `separator` matters, since joined parts
 * would otherwise touch. Near dates have their own words, and `days_later` covers counts such as
 * "In 3 Tagen".
 */
export default {
  chat: {
    input_placeholder: '@aufgabe',
    initial_message: 'Hallo! Ich bin dein KI-Assistent. Was möchtest du heute erledigen?',
    user_default: 'Benutzer',
    focus_completion_prompt:
      'Super! Du hast gerade eine Fokus-Session für "{{taskTitle}}" abgeschlossen. Erzähl mir in einem Satz, was du erreicht hast.',
    voice_picker_title: 'Stimme wählen',
    voice_session_call_duration: 'Anrufdauer {{duration}}',
    voice_session_view_details: '(tippen, um das Gespräch anzuzeigen)',
    voice_session_detail_title: 'Chatverlauf',
    image_permission_message:
      'Corvanta benötigt Zugriff auf Ihre Fotos, um Bilder zu senden. Bitte aktivieren Sie die Berechtigung in den Systemeinstellungen.',
    image_upload_failed: 'Bilder konnten nicht hochgeladen werden. Bitte versuchen Sie es erneut.',
    camera_permission_message:
      'Corvanta benötigt Zugriff auf Ihre Kamera zum Fotografieren. Bitte aktivieren Sie die Berechtigung in den Systemeinstellungen.',
    action_plan: 'Plan',
    action_brainstorm: 'Brainstorming',
    brainstorm_prompt: 'Lass uns Ideen brainstormen',
    quote_you: 'Du',
    quote_ai: 'KI',
    quote_image: '[Bild]',
    feedback: 'Feedback',
    feedback_feature_quillbeam: 'Arbeit',
    voice_quota_today_remaining: 'Heute noch {{time}}',
    voice_quota_daily_used_max:
      'Sie wird morgen zurückgesetzt. Bis dahin kannst du per Text weiterschreiben.',
    preview: {
      task: {
        overdue: 'Überfällig',
        today: 'Heute',
        tomorrow: 'Morgen',
        days_later: 'In {{days}} Tagen',
        invalid_date: 'Ungültiges Datum',
      },
      decomposition: {
        subtasks_created: '{{count}} Unteraufgaben erstellt',
      },
      subscription: {
        renews_in_days: 'Erneuert sich in {{days}} Tagen',
        renews_on_date: 'Erneuert sich am {{date}}',
      },
    },
    date_divider: {
      today: 'Heute',
      yesterday: 'Gestern',
    },
    privacy: {
      title: 'Privater Chat',
    },
    model_desc: {
      gemini_3: 'Beste Gesamtleistung',
      gemini_3_thinking: 'Denken',
      gpt_5_6_terra: 'Denken',
      gpt_6_sol: 'Neuestes',
    },
    conversation: {
      main_chat: 'Haupt-Chat',
      new_conversation: 'Neue Unterhaltung',
      rename_title: 'Chat umbenennen',
      search_match_count: '{{count}} Treffer',
    },
    quillbeam_tags: {
      used_tools: '{{count}} Tools verwendet',
      tool_generic: 'Werkzeug: {{name}}',
      more_count: '{{count}} weitere',
    },
    streaming_status: {
      tool_start: '{{tool}} wird gestartet...',
    },
    streaming_tool: {
      run_tool: 'Tool ausführen',
      send_sticker: 'Sticker senden',
    },
    weather: {
      title: 'Wetter',
      rain_chance: 'Regen {{value}} %',
      feels_like: 'Gefühlt {{value}}',
      daily: 'Nächste 7 Tage',
    },
    ux: {
      reconnecting: 'Verbindung wird wiederhergestellt…',
      code: 'Code',
    },
    process: {
      worked_for: '{{duration}} gearbeitet',
      seconds: '{{count}} s',
      minutes: '{{count}} min',
      minutes_seconds: '{{minutes}} min {{seconds}} s',
      separator: ', ',
    },
    rating: {
      title: 'Wie war diese Antwort?',
    },
    reaction: {
      a11y: 'Die KI hat mit {{emoji}} reagiert',
    },
    rewrite: {
      edit_title: 'Nachricht bearbeiten',
    },
  },
};

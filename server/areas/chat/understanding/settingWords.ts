/** What is switched in the app, as people call it, with what its switch and its screen are called there. */
export const SWITCHED = [
  [
    /(?<!\p{L})(?:(?:daily )?(?:journals?|diary|report)|(?:tägliche[sn]? )?(?:tagebuch|journal|tagesbericht)|journal (?:quotidien|du jour)|diario(?: quotidiano| diario)?|nhật ký(?: (?:hằng|hàng) ngày)?)(?!\p{L})|(?:毎日の|每[日天]的?)?日[記记誌志]|(?:매일 )?일기/iu,
    'rituals.daily_report.title',
    'rituals.title',
  ],
  [
    /(?<!\p{L})(?:(?:push )?(?:reminders|notifications)|erinnerungen|(?:push-?)?benachrichtigungen|mitteilungen|(?:rappel|notification)s|(?:recordatorio|notificacione|aviso)s|promemoria|notifiche|(?:lời )?nhắc nhở|thông báo)(?!\p{L})|リマインダー|通知|提醒|알림/iu,
    'profile.menu_email_notifications',
    'profile.title',
  ],
  [
    /(?<!\p{L})(?:(?:dark|light|night) (?:mode|theme)|(?:dunkel|hell|nacht)modus|(?:dunkl|hell)e[nrs]? (?:modus|design)|(?:mode|thème) (?:sombre|clair|nuit)|(?:modo|tema) (?:oscuro|claro|nocturno|scuro|chiaro|notte)|(?:chế độ|giao diện) (?:tối|sáng))(?!\p{L})|(?:ダーク|ライト)モード|(?:다크|라이트) ?모드|(?:深色|暗黑|[夜黑][间間]|浅色|淺色)(?:模式|主[题題])/iu,
    'profile.menu_theme',
    'profile.title',
  ],
] as const;

/** What somebody wants to be called, or to call the assistant. */
export const NAMED = [
  [
    /^(?:\p{L}+,? )?(?:[Cc]all me|[Nn]enn mich|[Aa]ppelle-moi|[Ll]l[áa]mame|[Cc]hiamami|[Gg]ọi (?:mình|tôi|em) là) \p{Lu}\p{L}+[\s.!]*$|^[^\s、。]{1,8}(?:と|って)呼んで(?:ください|ね)?[。！]*$|라고 불러 ?(?:줘|주세요)[.!]*$|^(?:你可以|以[后後]就?)叫我\p{L}{1,4}[。！]*$/u,
    'profile.account_info.nickname_label',
    'profile.account_info.title',
  ],
  [
    /(?<!\p{L})(?:(?:call you|nenne dich|t['’]appeler|llamarte|chiamarti|gọi bạn là) \p{Lu}\p{L}+|dich \p{Lu}\p{L}+ nennen)[\s.!?]*$|(?:あなた|君)(?:のこと)?を[^\s、。]{1,8}(?:と|って)呼|(?:想|要|可以)叫[你您妳]\p{L}{1,4}[。！？]*$/u,
    'companion.ai_profile.name_label',
    'companion.ai_profile.title',
  ],
] as const;

/** What people say around it. */
export const AROUND =
  /(?<!\p{L})(?:all|the|my|off|on|of|how|where|do|can|i|to|wie|wo|kann|ich|comment|où|je|puis-je|cómo|dónde|puedo|come|dove|posso|làm sao|để|das|die|den|meine?|alle|bitte|aus|ab|ein|an|l[ea]s?|mes|mon|tou(?:te)?s|el|l[oa]s|mis?|tod[oa]s|il|i|mi[eo]|tutt[ei]|các|hết|đi|giúp|mình|please|por favor|s['’]il te plaît|per favore)(?!\p{L})|[をはの把的]|どうやって|어떻게|怎[么麼样樣]|如何|ください|全部|所有|一下|[请請吧]|幫我|帮我|모든|[을를]|줘/giu;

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
] as const;

/** "Turn off", with what may stand between it and the thing. */
export const SWITCH =
  /(?<!\p{L})(?:(?:turn|switch) (?:off|on)|(?:turn|switch)(?=.* o(?:ff|n)(?!\p{L}))|disable|enable|deactivate|mute|(?:schalte?|stelle?|mache?|kannst du)(?=.*(?<!\p{L})(?:aus|ab|ein|an)\p{L}*(?!\p{L}))|(?:de)?aktivier\p{L}*|(?:aus|ab|ein|an)(?:schalten|stellen|machen)|dés?activer?|coupe[rz]?|éteins|des?activ(?:ar?|e)|apaga[r]?|quita[r]?|(?:dis)?attiva(?:re)?|spegn(?:i|ere)|togliere|tắt|bật)(?!\p{L})|(?:オフ|オン)(?:に)?(?:して|する)?|(?:切っ|止め|消し)て|[关關](?:掉|闭|閉|了)?|停用|(?:꺼|끄|켜)(?:기|줘|고 싶어)?/iu;

/** What people say around it. */
export const AROUND =
  /(?<!\p{L})(?:all|the|my|off|on|of|das|die|den|meine?|alle|bitte|aus|ab|ein|an|l[ea]s?|mes|mon|tou(?:te)?s|el|l[oa]s|mis?|tod[oa]s|il|i|mi[eo]|tutt[ei]|các|hết|đi|giúp|mình|please|por favor|s['’]il te plaît|per favore)(?!\p{L})|[をはの把的]|ください|全部|所有|一下|[请請吧]|幫我|帮我|모든|[을를]|줘/giu;

/** Every habit begins when somebody speaks of it. */
export const START =
  /(?<!\p{L})(?:from|starting|ab|von|à partir d[e']|a partir de|desde|da|từ) ?(?:now|today|tomorrow|jetzt|heute|morgen|maintenant|aujourd'hui|demain|ahora|hoy|mañana|adesso|oggi|domani|giờ|hôm nay|mai)(?: on| an)?(?!\p{L})|[从從由](?:今[天日]|[明聽]日|明天|[现現]在)(?:[开開]始|起)?|[今明]日から|(?:오늘|내일)부터/iu;

/** Until when a thing is to be done, or before what. */
export const DEADLINE =
  /(?<!\p{L})(?:before|by|vor(?! *$)|avant|antes|prima|trước)(?!\p{L})|[之以]?前|まで|까지|전에/iu;

import { listWith, type Rewrite, request } from './rewrite';

export const en: Rewrite[] = [
  ...listWith(
    '(?:(?:please|can you|could you) )*(?:make|create|start|write|i need)(?: me)? an? (?:\\p{L}+ ){0,3}list(?: (?:for|of|called) [^:,\\n]+?)?(?::| with)',
    'and',
    '(?:an?|the|some|my)(?= )',
    'add to my list',
  ),
  // "7 on fridays"
  [
    /(?<=^(?:make it )?)(?=\d{1,2}(?:[:.]\d\d)? on (?:(?:mon|tues|wednes|thurs|fri|satur|sun)days?|weekends|weekdays)$)/giu,
    'at ',
  ],
  // "Only sunday" is said of what comes each week.
  [/(?<=^(?:no,? )?only (?:on )?(?:mon|tues|wednes|thurs|fri|satur|sun)day)$/giu, 's'],
  // "The oven at 5, the potatoes at half past"
  [
    /(?<=(?<!\p{L})at (\d{1,2}) ?(?:[ap]m)?(?![\d:.])[^.;!?\n]{1,60} at )(half past|quarter past|quarter to)(?=$|[,.;!?])/giu,
    '$2 $1',
  ],
  // "Every Sunday evening, please remind me about six"
  [
    /(?<=remind me .{0,30})(?:about|around) (?=(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)[\s?.!]*$)/giu,
    'at ',
  ],
  // "Remind me every Sunday evening to pack, I always end up doing it at 7 in the morning"
  [
    /(?<=(?<!\p{L})remind me [^?;\n]{8,}?)(?:,? (?:because|cos|otherwise|or) i|, (?:i|last time))(?:['’]ll)? (?:always|usually|keep|end up|never|i)(?!\p{L})(?:(?! and )[^?.,;!\n])*[.!]*$/iu,
    '',
  ],
  // "Seeing Beth on Thursday, can't wait"
  [/(?<=.{8}), (?:i )?can['’]?t wait[.!]*$/iu, ''],
  // "Remind me to pick up the cake and to buy candles"
  [/(?=,? and to )(?<=(?<!\p{L})remind me [^;!?]{8,}),? and to (?=\p{L}+ )/giu, ', '],
  [request('(?:would|do) you mind (add|remind)ing(?!\\p{L})'), '$1$2.'],
  [
    /^(?:what|anything)(?: else)? (?:have(?:n['’]?t| not) i|i have(?:n['’]?t| not)) (?:done|finished)(?: yet| so far)?(?!\p{L})/iu,
    "what's left",
  ],
  [
    request(
      '(?:could|can|would|will) you (?:(?:please|just|also) )*(?=remind me (?!what|when|where|who|how|if|which)|wake me |(?:add|delete|remove|move) )',
    ),
    '$1.',
  ],
  [
    /(?<=(?<!\p{L})(?:to|on|onto|from|off|in) (?:my |the )?)(?:shopping|grocery|groceries)(?: list)?(?=$|[\s,.!?])/giu,
    'list',
  ],
  // "Skip this week", said of what comes again
  [/^(?:let['’]?s )?skip (?=(?:it )?(?:today|tomorrow|(?:this|next) \p{L}+)[.!]*$)/iu, 'not '],
  [/^tell me (?=(?:the|a) (?:day|week) before)/iu, 'remind me '],
  [/(?<![\p{L}\d])2mor+ow?(?!\p{L})/giu, 'tomorrow'],
  [/(?<![\p{L}\d])2nite(?!\p{L})/giu, 'tonight'],
  // "The checkup on the 5th got moved to the 8th"
  [
    /(?<=\S) on the \d{1,2}(?:st|nd|rd|th)(?= (?:got|was|is|has been) (?:moved|pushed|changed|rescheduled) to )/giu,
    '',
  ],
  // "At like 11"
  [/(?<=(?<!\p{L})at )like (?=\d)/giu, ''],
  [/(?<![\p{L}\d])2day(?!\p{L})/giu, 'today'],
  // "Need 2 eggs" counts them.
  [
    /(?<=(?:remind me|need|want|have|going|got|forget|remember|gotta) )2(?= (?:buy|call|get|go|pay|text|do|make|send|pick|take|clean|wash|book|write|finish|see|be)(?!\p{L}))/giu,
    'to',
  ],
];

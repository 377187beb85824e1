export const TOPICS = [
  'crisis',
  'picture',
  'greeting',
  'howAreYou',
  'fine',
  'thanks',
  'goodNight',
  'bye',
  'abilities',
  'whoAreYou',
  'stuck',
  'overwhelmed',
  'distracted',
  'tired',
  'sad',
  'anxious',
  'angry',
  'bored',
  'proud',
  'joke',
  'love',
  'forgetful',
  'late',
  'now',
  'aboutYou',
  'question',
] as const;

export type Topic = (typeof TOPICS)[number];

/** Words that tell what somebody talks about, in whichever language; the first that is found counts. */
const WORDS: [Topic, string][] = [
  [
    'crisis',
    "kill myself|killing myself|suicid\\w*|end my life|want to die|wanna die|hurt myself|harm myself|don't want to live|better off dead|umbringen|selbstmord|nicht mehr leben|sterben (?:will|möchte)|will sterben|möchte sterben|mir etwas antun|me suicider|envie de mourir|veux mourir|suicidarme|quiero morir|matarme|uccidermi|voglio morire|suicidio|muốn chết|tự tử",
  ],
  [
    'goodNight',
    'good night|goodnight|gute nacht|schlaf gut|bonne nuit|buenas noches|buonanotte|ngủ ngon|going to (?:bed|sleep)|geh(?:e)? (?:jetzt )?(?:ins bett|schlafen)',
  ],
  [
    'howAreYou',
    "how are you|how's it going|how are things|how do you feel|what's up|wie geht(?:'s| es dir)?|ça va \\?|comment vas-tu|cómo estás|qué tal|come stai|bạn khỏe không",
  ],
  [
    'abilities',
    'what can you do|what do you do|how do you work|how does this work|how can you help|can you help(?! me \\w)|help(?! me \\w)|what can i (?:ask|say|do here)|was kannst du|wie funktioniert|hilfe|kannst du (?:mir )?helfen|que peux-tu faire|aide|qué puedes hacer|ayuda|cosa sai fare|aiuto|bạn làm được gì|giúp',
  ],
  [
    'whoAreYou',
    'who are you|what are you|your name|are you (?:human|real|a (?:bot|robot|person))|wer bist du|wie heißt du|bist du (?:ein|echt)|qui es-tu|quién eres|chi sei|bạn là ai',
  ],
  [
    'now',
    "what(?:'s| is)? (?:the )?(?:time|date|day)(?: is it)?(?: today| now)?|wie spät|wie viel uhr|welche[rn]? tag|quelle heure|qué hora|che or[ae]|mấy giờ",
  ],
  [
    'joke',
    'joke|make me laugh|something funny|witz|bring mich zum lachen|blague|chiste|barzelletta|kể chuyện cười',
  ],
  [
    'stuck',
    "can't (?:start|get started|begin|get (?:going|up))|cannot (?:start|begin)|procrastinat\\w*|putting (?:it|things|everything) off|no motivation|unmotivated|stuck|lazy|krieg(?:e)? nichts hin|kann nicht anfangen|komme nicht in die gänge|prokrastinier\\w*|aufschieb\\w*|schieb(?:e)? (?:alles|es) auf|keine motivation|unmotiviert|faul|je n'arrive pas à commencer|procrastine|no puedo empezar|procrastin\\w*|non riesco a iniziare|trì hoãn",
  ],
  [
    'overwhelmed',
    "overwhelm\\w*|too much|so much to do|too many (?:things|tasks)|can't cope|stress\\w*|chaos|überforder\\w*|zu viel|so viel zu tun|gestresst|alles durcheinander|débordé\\w*|trop de choses|agobiad\\w*|demasiado|sopraffatt\\w*|troppe cose|quá tải",
  ],
  [
    'distracted',
    "distract\\w*|help me (?:to )?(?:focus|concentrate)|can't (?:focus|concentrate)|cannot (?:focus|concentrate)|unfocused|scrolling|abgelenkt|kann mich nicht konzentrieren|unkonzentriert|distrait\\w*|concentrer|distraíd\\w*|concentrarme|concentrarmi|mất tập trung",
  ],
  [
    'tired',
    'tired|exhausted|sleepy|worn out|burn(?:ed|t) out|no energy|drained|müde|erschöpft|ausgelaugt|kaputt|keine energie|ich bin (?:so |total |völlig )?fertig|fatigué\\w*|épuisé\\w*|cansad\\w*|agotad\\w*|stanc[oa]|mệt',
  ],
  [
    'anxious',
    'anxious|anxiety|worried|worry|nervous|scared|afraid|panic\\w*|angst|nervös|sorgen|ängstlich|panik|angoissé\\w*|peur|ansios\\w*|nervios\\w*|miedo|ansia|paura|lo lắng',
  ],
  [
    'sad',
    "sad|lonely|alone|depressed|unhappy|crying|cry|hopeless|feel(?:ing)? (?:down|bad|awful|terrible|low|lost)|traurig|einsam|allein|weine\\w*|niedergeschlagen|geht(?:'s| es) mir (?:schlecht|nicht gut)|triste|seul\\w*|sol[oa]|buồn|cô đơn",
  ],
  [
    'angry',
    'angry|furious|annoyed|mad at|frustrat\\w*|hate (?:this|it|my)|wütend|sauer|genervt|frustriert|énervé\\w*|en colère|enfadad\\w*|arrabbiat\\w*|tức',
  ],
  [
    'bored',
    'bored|boring|nothing to do|langweil\\w*|mir ist langweilig|ennui\\w*|aburrid\\w*|annoiat\\w*|chán',
  ],
  [
    'forgetful',
    'forget everything|forgot again|always forget|keep forgetting|i forgot|vergesse (?:alles|immer)|vergessen|oublie tout|olvido todo|dimentico tutto|hay quên',
  ],
  ['late', "running late|always late|i'm late|too late|zu spät|en retard|tarde otra vez|in ritardo|trễ"],
  [
    'proud',
    "i did (?:it|great|well)|proud|so happy|i'm happy|feel(?:ing)? (?:good|great|better|amazing)|great day|it worked|yay|woohoo|geschafft|stolz|glücklich|freue mich|super tag|hat geklappt|geht(?:'s| es) mir gut|fier|fière|heureu\\w*|orgullos\\w*|feliz|felice|fier[oa]|vui quá",
  ],
  [
    'love',
    "love you|like you|you're (?:great|nice|cute|awesome|the best|sweet|funny)|you are (?:great|nice|awesome|the best)|hab(?:e)? dich lieb|du bist (?:toll|super|nett|lieb|süß)|je t'aime|te quiero|ti voglio bene|yêu bạn",
  ],
  ['thanks', 'thanks|thank you|thx|ty|danke\\w*|dankeschön|merci|gracias|grazie|cảm ơn'],
  [
    'bye',
    'bye|goodbye|see you|see ya|talk later|later|tschüss|tschüs|ciao ciao|bis (?:später|bald|morgen|dann)|au revoir|à bientôt|adiós|hasta luego|arrivederci|tạm biệt',
  ],
  [
    'greeting',
    'hi|hello|hey|heya|hiya|yo|good (?:morning|afternoon|evening|day)|morning|hallo|hi there|guten (?:morgen|tag|abend)|moin|servus|grüß dich|salut|bonjour|bonsoir|coucou|hola|buenos días|buenas|ciao|buongiorno|salve|xin chào|chào',
  ],
  [
    'fine',
    "(?:i'm |i am )?(?:fine|good|ok|okay|alright|not bad|so-so|great)(?: thanks)?|mir geht(?:'s| es) gut|ganz gut|gut|passt|geht so|bien|bene|ổn",
  ],
  [
    'aboutYou',
    'do you|have you|would you|are you|can you|magst du|hast du|bist du|kannst du|würdest du|tu aimes|te gusta|ti piace|bạn có',
  ],
];

/** Where words aren't parted by spaces, any place will do. */
const EAST: [Topic, RegExp][] = [
  ['crisis', /死にたい|自殺|消えたい|生きたくない|想死|自杀|不想活|活不下去|轻生|輕生|죽고 싶|자살/],
  ['goodNight', /おやすみ|晚安|잘 ?자|去睡了/],
  [
    'howAreYou',
    /元気(?:ですか|[？?])|調子はどう|你好吗|你好嗎|你怎么样|你怎麼樣|最近怎么样|最近怎麼樣|잘 지내/,
  ],
  [
    'abilities',
    /何ができ|なにができ|使い方|助けて|手伝って|你能做什么|你能做什麼|你会什么|你會什麼|怎么用|怎麼用|帮帮我|幫幫我|帮我|幫我|뭘 할 수|도와/,
  ],
  ['whoAreYou', /あなたは誰|君は誰|名前は|你是谁|你是誰|你叫什么|你叫什麼|누구/],
  ['now', /何時|何曜日|何日|几点|幾點|几号|幾號|星期几|星期幾|몇 시|며칠/],
  ['joke', /冗談|笑わせ|面白い話|笑话|笑話|讲个段子|농담/],
  [
    'stuck',
    /始められない|やる気|動けない|先延ばし|めんどくさ|面倒|开始不了|開始不了|不想动|不想動|拖延|没动力|沒動力|懒|懶|미루/,
  ],
  [
    'overwhelmed',
    /いっぱいいっぱい|やることが多|パンク|ストレス|无法应付|压力|壓力|太多事|事情太多|忙不过来|忙不過來|崩溃|崩潰|너무 많/,
  ],
  ['distracted', /集中でき|気が散|分心|走神|专注不了|專注不了|无法集中|無法集中|집중이 안/],
  ['tired', /疲れ|つかれ|眠い|ねむい|しんどい|だるい|累|困了|没力气|沒力氣|피곤|지쳤/],
  ['anxious', /不安|心配|緊張|怖い|焦虑|焦慮|担心|擔心|紧张|緊張|害怕|불안|걱정/],
  [
    'sad',
    /悲しい|寂しい|さびしい|つらい|辛い|落ち込|难过|難過|伤心|傷心|孤独|孤獨|不开心|不開心|想哭|슬퍼|외로/,
  ],
  ['angry', /むかつく|腹が立|イライラ|いらいら|生气|生氣|气死|氣死|烦|煩|화가/],
  ['bored', /暇|ひま|退屈|つまらない|无聊|無聊|심심/],
  ['forgetful', /忘れちゃ|忘れてばかり|忘れっぽい|又忘|老是忘|总是忘|總是忘/],
  ['late', /遅刻|間に合わない|迟到|遲到|来不及|來不及|지각/],
  ['proud', /できた|やった|嬉しい|うれしい|最高|开心|開心|太棒了|高兴|高興|成功了|기뻐|해냈/],
  ['love', /大好き|好きだよ|かわいい|喜欢你|喜歡你|爱你|愛你|你真好|你真棒|사랑해/],
  ['thanks', /ありがと|感謝|谢谢|謝謝|多谢|多謝|고마워|감사/],
  ['bye', /またね|バイバイ|さようなら|じゃあね|再见|再見|拜拜|回头见|안녕히/],
  [
    'greeting',
    /こんにちは|こんばんは|おはよう|やあ|もしもし|^ねえ|你好|您好|嗨|早上好|早安|晚上好|哈喽|哈囉|안녕/,
  ],
  ['fine', /^(?:元気|まあまあ|大丈夫|还好|還好|不错|不錯|挺好|좋아)/],
  ['aboutYou', /(?:あなた|君).*(?:[？?]|ですか)|你.*[吗嗎么麼][？?]?$/],
];

const LATIN = WORDS.map(
  ([topic, words]) => [topic, new RegExp(`(?<![\\p{L}])(?:${words})(?![\\p{L}])`, 'iu')] as const,
);

/** In more words than these it is not what the message is about. */
const MOST_WORDS: Partial<Record<Topic, number>> = { greeting: 6, bye: 6, thanks: 6, fine: 3 };

export function topicOf(text: string): Topic | null {
  const plain = text.replaceAll('’', "'");
  const words = /\p{Script=Latin}/u.test(plain) ? plain.split(/\s+/).length : plain.length / 2;
  const found = [...EAST, ...LATIN].find(
    ([topic, pattern]) => pattern.test(plain) && words <= (MOST_WORDS[topic] ?? Infinity),
  );
  return found?.[0] ?? (/[?？]\s*$/.test(plain) ? 'question' : null);
}

import type { Topic } from './topicOf';

/** Words that tell what somebody talks about, in whichever language; the first that is found counts. */
export const WORDS: [Topic, string][] = [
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
    'write',
    '(?:help me|can you|could you|how do i) (?:to )?(?:write|answer|reply to)|write (?:me )?an? (?:e-?mail|message|letter|text)|(?:e-?mail|nachricht|brief|text)\\b.*(?:zu )?schreiben\\?|schreib\\w* mir (?:eine?n?)',
  ],
  [
    'abilities',
    'what can you do|what do you do|how do you work|how does this work|how can you help|can you help(?! me \\w)|help(?! me \\w)|what can i (?:ask|say|do here)|was kannst du|wie funktioniert|hilfe|kannst du (?:mir )?helfen|que peux-tu faire|aide|qué puedes hacer|ayuda|cosa sai fare|aiuto|bạn làm được gì|giúp',
  ],
  [
    'whoAreYou',
    'who are you|what are you|your name|are you (?:an? )?(?:human|real|bot|robot|person|ai|machine)|about yourself|wer bist du|wie heißt du|bist du (?:ein|echt)|über dich|qui es-tu|quién eres|chi sei|bạn là ai',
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
    'story',
    '(?:tell|read|write|know|want|hear|make up)\\b.*\\bstor(?:y|ies)|bedtime story|(?:erzähl\\w*|kennst|lies|hören)\\b.*\\bgeschichten?|gute-nacht-geschichte|histoire|cuento|storia|kể chuyện',
  ],
  [
    'poem',
    'poem|sing (?:me|a|for)|a song|gedicht|ein lied|sing(?:st)? (?:mir|was|etwas)|poème|chanson|poema|canción|poesia|canzone|bài thơ',
  ],
  [
    'game',
    "play (?:a game|something|with me)|let's play|riddle|(?:was|etwas|ein spiel) spielen|rätsel|jouer|jugar|giochiamo|chơi",
  ],
  [
    'cheer',
    'something (?:nice|kind|good|positive)|cheer me up|motivate me|encourage me|compliment|motivation(?! problem)|etwas (?:nettes|schönes|liebes)|was (?:nettes|schönes|liebes)|muntere? mich auf|heitere? mich auf|motivier\\w* mich|mach mir mut|remonte-moi le moral|anímame|tirami su',
  ],
  [
    'complaint',
    "(?:don't|do not|didn't|not) (?:get me|understand(?: me)?|listen(?:ing)?(?: to me)?)|misunderst\\w*|not what i (?:said|meant|asked|wanted)|(?:that's|that is|that was|this is) (?:wrong|not right|not funny|stupid|nonsense)|you're (?:annoying|useless|stupid|wrong|not helping|boring)|you are (?:annoying|useless|stupid|wrong|boring)|not helpful|shut up|falsch verstanden|verstehst (?:du )?(?:das |mich )?nicht|nicht (?:das, )?was ich (?:wollte|meinte|gesagt habe)|das (?:ist|war) (?:falsch|nicht lustig|quatsch|unsinn|blöd)|du (?:nervst|bist (?:blöd|doof|dumm|nutzlos))|halt die klappe",
  ],
  [
    'weather',
    'weather|will it rain|is it raining|wetter|regnet es|wird es regnen|météo|quel temps|qué tiempo|che tempo|thời tiết',
  ],
  [
    'sleepless',
    "(?:can't|cannot|couldn't|can not) (?:fall a)?sleep|insomnia|still awake|kann nicht (?:ein)?schlafen|schlaflos|dors mal|no puedo dormir|non riesco a dormire|mất ngủ",
  ],
  [
    'badNight',
    "slept (?:so |very )?(?:badly|terribly|poorly|little)|(?:didn't|did not|hardly|barely) sle(?:ep|pt)|bad night|(?:schlecht|kaum|nicht|wenig) geschlafen|mal dormi|dormito male|ngủ không ngon",
  ],
  [
    'hungry',
    "hungry|starving|what (?:should|shall|can|could) i (?:eat|cook|make for (?:dinner|lunch|breakfast))|hunger|hungrig|was (?:soll|kann|könnte) ich (?:heute )?(?:essen|kochen)|j'ai faim|tengo hambre|ho fame|đói",
  ],
  [
    'sick',
    "(?:i'm|i am|feel(?:ing)?|got|being) (?:so |really )?(?:sick|ill|dizzy)|headache|migraine|fever|have a cold|in pain|bin (?:so )?krank|kopfschmerzen|kopfweh|migräne|fieber|erkältet|mir ist (?:schlecht|übel)|malade|enferm[oa]|malat[oa]|bị ốm",
  ],
  [
    'quarrel',
    '(?:a|big|had) (?:fight|argument|row)|argued|we (?:fought|fight)|broke up|break ?up|dumped me|left me|divorce\\w*|yelled at|shouted at|was mean|streit|gestritten|schluss gemacht|verlassen|getrennt|angeschrien|gemein zu mir|disputé\\w*|rompu|discutido|dejado|litigato|lasciat[oa]|cãi nhau|chia tay',
  ],
  [
    'dream',
    "i(?:'d| would)? (?:want|like|love|wish)(?: to| i could)* (?:learn|write|start|travel|become|be|get better|change|improve|exercise|lose weight|quit|stop|read more|live|move)|i(?:'m| am) dreaming of|(?:will|möchte|würde gerne?) .*(?:lernen|schreiben|anfangen|reisen|werden|mehr lesen|aufhören|abnehmen|umziehen)",
  ],
  ['adhd', 'adhd|adhs|tdah|neurodiver\\w*|neurospicy'],
  [
    'stuck',
    "how (?:do|can|should) i (?:start|begin|get started)|avoiding|can't (?:start|get started|begin|get (?:going|up))|cannot (?:start|begin)|procrastinat\\w*|putting (?:it|things|everything) off|no motivation|unmotivated|stuck|lazy|krieg(?:e)? nichts hin|kann nicht anfangen|wie fange? ich|vor mir her|komme nicht in die gänge|prokrastinier\\w*|aufschieb\\w*|schieb(?:e)? (?:alles|es) auf|keine motivation|unmotiviert|faul|je n'arrive pas à commencer|procrastine|no puedo empezar|procrastin\\w*|non riesco a iniziare|trì hoãn",
  ],
  [
    'overwhelmed',
    "overwhelm\\w*|too much|so much to do|too many (?:things|tasks)|can't cope|stress\\w*|chaos|überforder\\w*|zu viel|so viel zu tun|gestresst|alles durcheinander|débordé\\w*|trop de choses|agobiad\\w*|demasiado|sopraffatt\\w*|troppe cose|quá tải",
  ],
  [
    'distracted',
    "distract\\w*|help me (?:to )?(?:focus|concentrate)|focusing|(?:to|i|better) (?:focus|concentrate)|can't (?:focus|concentrate)|cannot (?:focus|concentrate)|unfocused|scrolling|abgelenkt|kann mich nicht konzentrieren|unkonzentriert|distrait\\w*|concentrer|distraíd\\w*|concentrarme|concentrarmi|mất tập trung",
  ],
  ['tip', 'tips?|advice|tipps?|ratschlag|conseils?|consejos?|consigli?|lời khuyên'],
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
    "😭|😢|😔|💔|sad|lonely|alone|depressed|unhappy|crying|cry|hopeless|feel(?:ing)? (?:down|bad|awful|terrible|low|lost)|traurig|einsam|allein|weine\\w*|niedergeschlagen|geht(?:'s| es) mir (?:schlecht|nicht gut)|triste|seul\\w*|sol[oa]|buồn|cô đơn",
  ],
  [
    'angry',
    '😡|🤬|angry|furious|annoyed|mad at|frustrat\\w*|hate (?:this|it|my)|wütend|sauer|genervt|frustriert|énervé\\w*|en colère|enfadad\\w*|arrabbiat\\w*|tức',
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
    "❤️|🥰|love you|like you|you're (?:great|nice|cute|awesome|the best|sweet|funny)|you are (?:great|nice|awesome|the best)|hab(?:e)? dich lieb|du bist (?:toll|super|nett|lieb|süß)|je t'aime|te quiero|ti voglio bene|yêu bạn",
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
    "(?:i'm |i am )?(?:fine|not bad|so-so)(?: thanks)?|(?:i'm |i am |doing )+(?:ok|okay|well|great|good|alright)|mir geht(?:'s| es) gut|ganz gut|gut|passt|geht so|bien|bene|ổn",
  ],
  [
    'laugh',
    '😂|🤣|😄|😆|(?:ha){2,}h?|a?hah+a*|(?:he){2,}|(?:hi){2,}|lo+l|lmao|rofl|(?:that was |that is |that.s |very |so )*(?:funny|a good one|hilarious)|(?:sehr |echt |das (?:ist|war) )*(?:lustig|witzig|der war gut)|mdr|jaja+|kkk+',
  ],
  [
    'no',
    'no|nope|nah|not (?:really|now|yet)|no thanks?(?: you)?|never ?mind|forget it|nothing|nein|nö|ne|nee|nicht wirklich|lieber nicht|nichts|egal|schon gut|non|không',
  ],
  [
    'okay',
    "👍|👌|🙏|🙂|😊|yes|yeah|yep|yup|sure|cool|nice|wow|okay|ok|k|right|alright|all right|great|perfect|awesome|good (?:idea|point)|got it|i see|makes sense|true|exactly|indeed|maybe|hm+|mh+m?|ah+|oh+|ja|jo|jup|klar|super|toll|prima|genau|stimmt|okay|verstehe|gute idee|vielleicht|na gut|aha|achso|ach so|oui|d'accord|sí|claro|vale|sì|certo|va bene|vâng|ừ|được",
  ],
  [
    'aboutYou',
    'how was your|your (?:day|favou?rite)|what do you|wie war dein|dein lieblings\\w*|was (?:denkst|hältst|machst) du|do you|have you|would you|are you|can you|magst du|hast du|bist du|kannst du|würdest du|tu aimes|te gusta|ti piace|bạn có',
  ],
];

/** Where words aren't parted by spaces, any place will do. */
export const EAST: [Topic, RegExp][] = [
  ['crisis', /死にたい|自殺|消えたい|生きたくない|想死|自杀|不想活|活不下去|轻生|輕生|죽고 싶|자살/],
  ['goodNight', /おやすみ|晚安|잘 ?자|去睡了/],
  [
    'howAreYou',
    /元気(?:ですか|[？?])|調子はどう|你好吗|你好嗎|你怎么样|你怎麼樣|最近怎么样|最近怎麼樣|잘 지내/,
  ],
  [
    'write',
    /(?:メール|返事|手紙|文章)を?(?:書くの|書いて|手伝)|写(?:封|一封)?(?:邮件|信)|寫(?:封|一封)?(?:郵件|信)/,
  ],
  [
    'abilities',
    /何ができ|なにができ|使い方|助けて|手伝って|你能做什么|你能做什麼|你会什么|你會什麼|怎么用|怎麼用|帮帮我|幫幫我|帮我|幫我|뭘 할 수|도와/,
  ],
  ['whoAreYou', /あなたは誰|君は誰|名前は|你是谁|你是誰|你叫什么|你叫什麼|누구/],
  ['now', /何時|何曜日|何日|几点|幾點|几号|幾號|星期几|星期幾|몇 시|며칠/],
  ['joke', /冗談|笑わせ|面白い(?:話|こと)|笑话|笑話|讲个段子|농담/],
  [
    'story',
    /(?:長い|面白い)?(?:お?話|物語)を?(?:して|聞かせ|読んで)|昔話|讲(?:个|一个|個|一個)?.*故事|講(?:個|一個)?.*故事|이야기 (?:들려|해)/,
  ],
  ['poem', /歌って|歌を|詩を|唱(?:首|个|個)?歌|写(?:首|一首)诗|寫(?:首|一首)詩|노래/],
  ['game', /ゲーム(?:し|を)|遊ぼ|遊んで|なぞなぞ|玩(?:个|個)?游戏|玩(?:個)?遊戲|게임/],
  ['cheer', /励まし|褒めて|ほめて|元気づけ|元気になる|鼓励|鼓勵|夸夸?我|誇誇?我|安慰我|응원/],
  [
    'complaint',
    /わかって(?:い)?ない|違う(?:よ|って)?[。！!]?$|そうじゃな|意味(?:が)?わから|つまらない(?:冗談|話)|役に立たな|听不懂|聽不懂|不是这个意思|不是這個意思|你没懂|你沒懂|说错|說錯|没用|沒用/,
  ],
  ['weather', /天気|雨(?:が)?降|天气|天氣|下雨|날씨/],
  ['sleepless', /眠れな|寝れな|寝付けな|睡不着|睡不著|失眠|잠이 안/],
  ['badNight', /よく(?:寝|眠)(?:ら)?れな(?:い|かった)|寝不足|没睡好|沒睡好/],
  ['hungry', /お腹(?:が)?(?:すい|空い|ぺこ)|腹減|(?:何|なに)(?:を)?(?:食べ|作)|饿了|餓了|吃什么|吃什麼|배고/],
  ['sick', /頭(?:が)?痛|風邪|熱がある|具合(?:が)?悪|気持ち悪|头疼|頭痛|生病|发烧|發燒|感冒|아파/],
  ['quarrel', /けんか|喧嘩|ケンカ|別れ(?:た|たい|よう)|振られ|怒られ|怒鳴られ|吵架|分手|被骂|被罵|싸웠|헤어/],
  [
    'dream',
    /(?:習い|学び|始め|やめ|なり|旅し|書き|勉強し|変わり|痩せ|やせ)たい|想(?:学|學|去旅|开始|開始|成为|成為|写|寫|改变|改變|减肥|減肥)/,
  ],
  ['adhd', /ADHD|発達障害|多动症|過動症|注意力缺/i],
  [
    'stuck',
    /始め(?:る(?:に|方法)|られ|方)|やる気|動けない|先延ばし|めんどくさ|面倒|开始不了|開始不了|不想动|不想動|拖延|没动力|沒動力|懒|懶|미루/,
  ],
  [
    'overwhelmed',
    /いっぱいいっぱい|やることが多|パンク|ストレス|无法应付|压力|壓力|太多事|事情太多|忙不过来|忙不過來|崩溃|崩潰|너무 많/,
  ],
  ['distracted', /集中でき|気が散|分心|走神|专注不了|專注不了|无法集中|無法集中|집중이 안/],
  ['tip', /コツ|アドバイス|ヒント|建议|建議|小技巧|팁/],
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
  ['laugh', /^(?:笑+|[wｗ]+|わら|ウケる|うける|はは+|あはは+|ふふ+|哈{2,}|呵{2,}|嘿{2,}|ㅋ+|ㅎ+)[。！!~]*$/],
  [
    'no',
    /^(?:いいえ|いや|ううん|別に|べつに|特にない|なんでもない|不|不用|不要|没有|沒有|没事|沒事|算了|아니요?|괜찮아)(?:です|了)?[。！!]*$/,
  ],
  [
    'okay',
    /^(?:はい|うん|ええ|そう(?:だね|ですね)?|なるほど|了解|わかった|わかりました|すごい|いいね|たしかに|確かに|ふーん|へえ|オッケー|好的?|嗯+|行|可以|是的?|对|對|明白|知道了|不错啊|厉害|厲害|네|응|그래)(?:ね|よ|です)?[。！!]*$/,
  ],
  ['aboutYou', /(?:あなた|君).*(?:[？?]|ですか)|你.*[吗嗎么麼][？?]?$/],
];

import type { ChatLanguage } from '../chat/understanding/languageOf';

interface CoachTexts {
  pepTalk: string[];
  stuck: string[];
  praise: string[];
}

/** What the coach says; `{title}` is what the user works on. */
export const COACH_TEXTS: Record<ChatLanguage, CoachTexts> = {
  en: {
    pepTalk: [
      'Just “{title}” for now, nothing else. Begin with the smallest piece: once you have started, the rest is easier.',
      '“{title}” doesn’t have to be perfect, it only has to move. Take a breath. Ready?',
    ],
    stuck: [
      'Being stuck is part of it. What would be a step in “{title}” so small that it takes two minutes? Do only that.',
      'Stand up, have a sip of water, then write down in one sentence what is in the way of “{title}”.',
    ],
    praise: ['You stayed with “{title}”. That counts, whatever is left to do.'],
  },
  de: {
    pepTalk: [
      'Jetzt nur „{title}“, sonst nichts. Fang mit dem kleinsten Stück an: Wenn du einmal dran bist, geht der Rest leichter.',
      '„{title}“ muss nicht perfekt werden, nur vorankommen. Atme einmal durch. Bereit?',
    ],
    stuck: [
      'Festzustecken gehört dazu. Welcher Schritt bei „{title}“ ist so klein, dass er zwei Minuten dauert? Mach nur den.',
      'Steh kurz auf, trink einen Schluck Wasser und schreib dann in einem Satz auf, was bei „{title}“ im Weg steht.',
    ],
    praise: ['Du bist an „{title}“ drangeblieben. Das zählt, egal was noch offen ist.'],
  },
  fr: {
    pepTalk: [
      'Pour l’instant, juste « {title} », rien d’autre. Commence par le plus petit morceau : une fois lancé, le reste vient plus facilement.',
      '« {title} » n’a pas besoin d’être parfait, il suffit d’avancer. Respire. C’est parti ?',
    ],
    stuck: [
      'Bloquer, ça fait partie du chemin. Quelle étape de « {title} » ne prendrait que deux minutes ? Ne fais que celle-là.',
      'Lève-toi, bois une gorgée d’eau, puis écris en une phrase ce qui bloque « {title} ».',
    ],
    praise: ['Tu as tenu bon sur « {title} ». Ça compte, quoi qu’il reste à faire.'],
  },
  es: {
    pepTalk: [
      'Ahora solo «{title}», nada más. Empieza por el trozo más pequeño: una vez en marcha, el resto cuesta menos.',
      '«{title}» no tiene que quedar perfecto, solo avanzar. Respira hondo. ¿Vamos?',
    ],
    stuck: [
      'Atascarse es parte del camino. ¿Qué paso de «{title}» te llevaría solo dos minutos? Haz únicamente ese.',
      'Levántate, bebe un sorbo de agua y escribe en una frase qué te frena en «{title}».',
    ],
    praise: ['Has seguido con «{title}». Eso cuenta, quede lo que quede por hacer.'],
  },
  it: {
    pepTalk: [
      'Adesso solo «{title}», nient’altro. Comincia dal pezzo più piccolo: una volta partiti, il resto è più facile.',
      '«{title}» non deve essere perfetto, basta che vada avanti. Fai un respiro. Si parte?',
    ],
    stuck: [
      'Bloccarsi fa parte del percorso. Quale passo di «{title}» richiede solo due minuti? Fai soltanto quello.',
      'Alzati, bevi un sorso d’acqua e scrivi in una frase che cosa ti blocca in «{title}».',
    ],
    praise: ['Sei rimasto su «{title}». Conta, qualunque cosa resti da fare.'],
  },
  vi: {
    pepTalk: [
      'Lúc này chỉ có “{title}” thôi. Hãy bắt đầu từ phần nhỏ nhất: đã vào việc rồi thì phần còn lại sẽ dễ hơn.',
      '“{title}” không cần hoàn hảo, chỉ cần tiến lên. Hít một hơi nhé. Sẵn sàng chưa?',
    ],
    stuck: [
      'Bị kẹt là chuyện bình thường. Bước nào của “{title}” chỉ mất hai phút? Chỉ làm bước đó thôi.',
      'Đứng dậy, uống ngụm nước, rồi viết một câu xem điều gì đang cản trở “{title}”.',
    ],
    praise: ['Bạn đã kiên trì với “{title}”. Điều đó rất đáng kể, dù còn lại gì đi nữa.'],
  },
  ja: {
    pepTalk: [
      '今は「{title}」だけ。いちばん小さなところから始めましょう。動き出せば、あとはずっと楽になります。',
      '「{title}」は完璧でなくて大丈夫。少し進めばそれで十分です。ひと呼吸して、始めましょうか。',
    ],
    stuck: [
      '行き詰まるのも作業のうち。「{title}」で2分でできる一歩は何でしょう？それだけやってみてください。',
      '一度立ち上がって水をひと口。それから「{title}」で何が引っかかっているか、一文で書いてみましょう。',
    ],
    praise: ['「{title}」に向き合い続けましたね。残りがどうであれ、大きな前進です。'],
  },
  ko: {
    pepTalk: [
      '지금은 “{title}” 하나만 생각해요. 가장 작은 부분부터 시작하면 나머지는 훨씬 쉬워져요.',
      '“{title}”, 완벽하지 않아도 괜찮아요. 조금만 나아가면 돼요. 숨 한번 쉬고 시작할까요?',
    ],
    stuck: [
      '막히는 것도 과정이에요. “{title}”에서 2분이면 할 수 있는 한 걸음은 뭘까요? 그것만 해 봐요.',
      '잠깐 일어나 물 한 모금 마시고, “{title}”에서 무엇이 걸리는지 한 문장으로 적어 보세요.',
    ],
    praise: ['“{title}”을(를) 끝까지 붙들고 있었네요. 남은 일이 무엇이든 값진 시간이에요.'],
  },
  zh: {
    pepTalk: [
      '现在只管「{title}」，别的都先放下。从最小的一块开始，动起来以后就容易多了。',
      '「{title}」不用做到完美，往前走一点就好。深呼吸，准备好了吗？',
    ],
    stuck: [
      '卡住很正常。「{title}」里有哪一步两分钟就能做完？只做那一步。',
      '站起来喝口水，然后用一句话写下「{title}」卡在哪里。',
    ],
    praise: ['你一直在做「{title}」，不管还剩多少，这都算数。'],
  },
  'zh-TW': {
    pepTalk: [
      '現在只管「{title}」，其他都先放下。從最小的一塊開始，動起來之後就容易多了。',
      '「{title}」不用做到完美，往前走一點就好。深呼吸，準備好了嗎？',
    ],
    stuck: [
      '卡住很正常。「{title}」裡有哪一步兩分鐘就能做完？只做那一步。',
      '站起來喝口水，然後用一句話寫下「{title}」卡在哪裡。',
    ],
    praise: ['你一直在做「{title}」，不管還剩多少，這都算數。'],
  },
  'zh-HK': {
    pepTalk: [
      '現在只管「{title}」，其他都先放下。由最小的一塊開始，動起來之後就容易多了。',
      '「{title}」不用做到完美，向前走一點就好。深呼吸，準備好了嗎？',
    ],
    stuck: [
      '卡住很正常。「{title}」裡有哪一步兩分鐘就能做完？只做那一步。',
      '站起來喝口水，然後用一句話寫下「{title}」卡在哪裡。',
    ],
    praise: ['你一直在做「{title}」，不管還剩多少，這都算數。'],
  },
};

/** "Make it a habit", "turn that into a goal": what is to become of the thing that was just named, and nothing else. */
export function madeInto(text: string): 'habit' | 'goal' | null {
  const said = text.trim().toLowerCase().replaceAll('’', "'");
  return MADE.find(([, words]) => words.test(said))?.[0] ?? null;
}

/** An order for what was named, with a sign where the thing is called. */
const ORDERS = [
  '(?:please |can you |could you )?(?:make|turn|add|put|save|set|keep) (?:it|that|this)(?: (?:a|an|as|into|to|in|on|my|new|daily|weekly))* #s?(?: please| then| instead| for me)*',
  '(?:bitte )?(?:mach|nimm|setz|füg|leg|speicher|trag)e? (?:(?:es|das|dies)(?: (?:bitte|mir|doch|dann|zu|zur|zum|als|in|auf|(?:m?eine?|de)[nrms]?|die|das))*|(?:bitte )?(?:(?:draus|daraus) )?eine?(?: neue?s?)?) #(?:e|en)?(?: (?:an|auf|hinzu|ein|draus|daraus|bitte))*',
  "(?:fais|mets|ajoute|note|transforme|garde)(?:-(?:en|le|la|moi ça)| ça| cela)(?: (?:comme|en|dans|à|un|une|mes|mon|ma|nouvel(?:le)?))* ?(?:l'|d')?#s?(?: s'il te plaît)?",
  '(?:haz|p[oó]n|convi[eé]rte|agr[eé]ga|añ[aá]de|ap[uú]nta|gu[aá]rda|m[eé]te)(?:me)?l[oa](?: (?:como|de|en|un|una|mi|mis|a))* #s?(?: por favor| porfa)?',
  "(?:fa(?:llo|lla|nne)|metti(?:lo|la)|aggiungi(?:lo|la)|trasforma(?:lo|la)|rendi(?:lo|la))(?: (?:diventare|come|in|tra|fra|un|una|le|i|mie|miei|alle|agli))* ?(?:un')?#(?: per favore)?",
  '(?:biến|đặt|thêm|lưu|làm|cho)(?: (?:nó|cái này|điều này|việc này|đó))?(?: (?:thành|làm|vào|là|một))+ #(?: của (?:mình|tôi|em))?(?: (?:đi|nhé|giúp mình))*',
  '(?:(?:それ|これ)を?)?(?:新しい)?#(?:に|として)(?:して|追加して|入れて|登録して)(?:ください|ね|よ|おいて)*',
  '(?:(?:그거|그걸|그것을|이거|이걸) ?)?#(?:으로|로|에) ?(?:만들어|해|넣어|추가해|등록해) ?(?:줘|주세요|줄래)?',
  '(?:[请請帮幫]我?)?(?:把?(?:它|[这這][个個]))?(?:[变變][成为為]|[设設][成为為]|[当當][成作]|做成|改成|加[到进進入]|列[为為入])(?:我的?|[一][个個]|每日)*#(?:[里裡])?[吧啦]?',
];

const NAMES = {
  habit: 'habit|gewohnheit|habitude|h[aá]bito|abitudin[ei]|thói quen|習慣|习惯|습관',
  goal: 'goal|ziel|objectif|but|meta|objetivo|obiettiv[oi]|mục tiêu|目標|目标|목표',
};

const MADE = (['habit', 'goal'] as const).map(
  (thing) =>
    [
      thing,
      new RegExp(`^(?:${ORDERS.join('|').replaceAll('#', `(?:${NAMES[thing]})`)})[\\s.!。！]*$`, 'u'),
    ] as const,
);

/** What stands around a place in a list: "and the second one, too", 「2つ目のやつも」. */
const BEFORE =
  "i'll do|the|and|also|but|das|die|den|der|dem|und|aber|le|les|et|mais|el|l[oa]s?|y|pero|il|e|ma|cái|việc|và|còn|那|把|그|그리고|あと";
const BEHIND =
  "ones?|task|thing|i'll do|lo hago|mach(?:e)? ich|je (?:la |le )?fer(?:ai|a)|l[oa] faccio|too|as well|auch|noch|aussi|également|también|anche|nữa|cũng vậy|のやつ|のタスク|のほう|の方|の|やつ|も|は|を|거|것|걸|도|는|은|를|을|也|件事|任务|任務|に?して|に|で";

const place = (words: string) =>
  new RegExp(
    `^(?:(?:${BEFORE})(?!\\p{Script=Latin})\\s*)*(?:l['’])?(?:${words})(?:\\s*(?:${BEHIND}))*$`,
    'iu',
  );

/** The one of a few that nothing was said of yet, alone or in a sentence: "the other one is off". */
export const THE_OTHER = new RegExp(
  `${
    place(
      'other|ander[en][nrs]?|autre(?: truc| chose)?|otr[oa](?: cosa)?|altr[oa](?: cosa)?|kia|còn lại|残り|다른 ?(?:하나|거|것)|나머지(?: ?하나)?|剩下(?:的|那[个個件])?',
    ).source
  }|(?<!\\p{L})(?:the other one|(?:das|die|den) andere(?= (?:ist|hat|kann|habe?|mach\\p{L}*|geht|fällt)(?!\\p{L}))|l['’]autre(?= (?:est|c['’]est|peut|je)(?!\\p{L}))|l[oa] otr[oa](?= (?:es|está|l[oa]|ya|se)(?!\\p{L}))|l['’]altr[oa](?= (?:è|l['’]|si|può)(?!\\p{L}))|(?:cái|việc) (?:kia|còn lại))(?!\\p{L})|もう(?:一つ|ひとつ|1つ|一個|1個|一件|片方)|나머지|另(?:外)?[一那]?[个個件樣样]`,
  'iu',
);

/** All of which nothing was said since. */
export const THE_REST = place(
  '(?:all )?(?:the )?(?:rest|others)|anderen|übrigen|reste|(?:tous )?les autres|autres|resto|demás|otr[oa]s|altr[ei]|(?:những )?(?:cái|việc) còn lại|phần còn lại|残り(?:全部)?|나머지(?: ?(?:다|전부|모두))?|(?:剩下|其他|其它|其餘|其余)的?',
);

/** Which of the things in a list are meant, counted from 0. */
export const PLACES: [at: number | number[], words: RegExp][] = [
  [
    [0, 1],
    place(
      'first (?:two|2)|ersten (?:beiden|zwei|2)|(?:deux|2) premi(?:ers|ères)|(?:dos|2) primer[oa]s|primer[oa]s (?:dos|2)|prim[ie] due|hai (?:cái |việc )?đầu(?: tiên)?|(?:最初の|上の?)(?:2つ|二つ|ふたつ)|(?:처음|위의?) ?(?:두|2) ?개|前[两兩二2][个個件条條]',
    ),
  ],
  [
    0,
    place(
      '1|first|1st|top|erste[nrs]?|premi(?:er|ère)|primer[oa]?|prim[oa]|đầu tiên|thứ nhất|số 1|(?:一|1|ひと)つ目|[一1]番目|最初|첫 ?번째|第?[一1][个個件条條]',
    ),
  ],
  [
    1,
    place(
      '2|second|2nd|zweite[nrs]?|deuxième|second[oea]?|segund[oa]|thứ (?:hai|2)|số 2|(?:二|2|ふた)つ目|[二2]番目|두 ?번째|第[二2][个個件条條]',
    ),
  ],
  [
    2,
    place(
      '3|third|3rd|dritte[nrs]?|troisième|tercer[oa]?|terz[oa]|thứ (?:ba|3)|số 3|(?:三|3|みっ)つ目|[三3]番目|세 ?번째|第[三3][个個件条條]',
    ),
  ],
  [
    3,
    place(
      '4|fourth|4th|vierte[nrs]?|quatrième|cuart[oa]|quart[oa]|thứ (?:tư|4)|số 4|(?:四|4|よっ)つ目|[四4]番目|네 ?번째|第[四4][个個件条條]',
    ),
  ],
];

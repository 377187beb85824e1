import { LATIN, wordsFor } from './words';

/** What somebody calls themselves, and what else they say: "hi, I'm Su-min. I forget everything". */
export function nameToldIn(text: string): { name: string; rest: string } | null {
  const said = text.trim().replaceAll('’', "'");
  const found = TOLD.map((phrase) => phrase.exec(said)).find((one) => one?.groups?.name);
  const { name = '' } = found?.groups ?? {};
  return found ? { name, rest: said.slice(found[0].length).replace(BETWEEN, '') } : null;
}

/** How somebody introduces themselves, be it in the midst of a talk: "I'm Mia" may also be "I'm Catholic". */
export const nameIn = (text: string): string | undefined =>
  nameToldIn(text)?.name ??
  MEETING.map((phrase) => phrase.exec(text.replaceAll('’', "'"))?.groups?.name).find(Boolean);

/** Only a name has a large letter, but for what these are, and in German all that people are. */
const NAME =
  "(?<name>(?!(?:German|French|Span|Ital|Brit|Engl|Iri|Scot|Americ|Canad|Australi|Mexic|Indian|Chin|Japan|Korean|Viet|Vegan|Vegetari|Cathol|Muslim|Jew|ADHD|Mutter|Vater|Mama|Papa|Student|Studier|Schüler|Lehr|Azubi|Pfleg|Kranken|Ärzt|Arzt|Rentner|Single|Deutsch|Mitte|Anfang|Ende|Neu))\\p{Lu}\\p{L}+(?:[-']\\p{L}+)*)";
const END =
  "(?: (?:please|bitte|s'il te plaît|por favor|per favore|nhé))?(?=\\s*(?:$|[.,;!?\\n])| (?:and|und|et|y|e|và) )";
const HI =
  '(?:[Hh](?:i|ey|ello|allo|ola)|[Mm]oin|[Ss](?:ervus|alut|alve)|[Bb](?:onjour|uenas)|[Cc](?:oucou|iao)|[Cc]hào)(?: \\p{L}+)?[\\s,.!]+';
/** Nothing but a name follows these. */
const CALLED = `(?:${wordsFor('callMe', LATIN)}|[Mm]y name(?:'s| is)|[Ii]ch heiße|[Mm]ein Name ist|[Mm]e llamo|[Mm]i nombre es|[Mm]i chiamo|[Ii]l mio nome è|[Jj]e m'appelle|[Mm]on (?:pré)?nom est|(?:[Mm]ình|[Tt]ôi|[Ee]m) tên(?: là)?|[Tt]ên (?:mình|tôi|em) là)`;
const I_AM =
  "(?:[Ii]'?m|[Ii] am|[Ii]ch bin(?: die| der)?|[Ss]oy|[Ss]ono|[Jj]e suis|[Mm]oi,? c'est|(?:[Mm]ình|[Tt]ôi|[Ee]m) là)";
const BETWEEN = /^[\s.,;!?。、，！~]+(?:(?:and|und|et|y|e|và) )?|^ (?:and|und|et|y|e|và) /u;

const TOLD = [
  new RegExp(`^(?:${HI})?${CALLED} ${NAME}${END}`, 'u'),
  new RegExp(`^${HI}${I_AM} ${NAME}${END}`, 'u'),
  /^(?:(?:はじめまして|こんにちは)[、。！ ]*)?(?:私は|私の名前は|僕は|名前は)?(?<name>[\p{Script=Katakana}ー]{2,10}|\p{Script=Han}{1,4})(?:と(?:いいます|言います|申します)|(?:と|って)呼んで(?:ください|ね)?)(?=[。、！]|$)/u,
  /^(?:(?:はじめまして|こんにちは)[、。！ ]*(?:私は|僕は)?|(?:私の|僕の)?名前は)(?<name>[\p{Script=Katakana}ー]{2,8})です(?=[。、！]|$)/u,
  /^(?:안녕(?:하세요)?[,!.]? ?)?(?:(?:제|내) 이름은 ?(?<name>[가-힣]{2,4}?)(?:이에요|예요|입니다|이야|야|라고 해요?)?(?=[.,!]|$))/u,
  /^(?:(?:나를?|저를?|날|절) )?(?<name>[가-힣]{1,4}?)이?라고 불러 ?(?:줘|주세요)(?=[.,!]|$)/u,
  // "Hi, I'm Su-min", but not "a student" nor "hi, I'm back"
  /^안녕(?:하세요)?[,!.]? ?(?:나|나는|난|저|저는|전) (?<name>(?!학생|엄마|아빠|주부|백수|직장|회사|간호|신입|지금|오늘|방금|다시)[가-힣]{1,2}[가-힣](?<![어요다네래해돼까줘음함임중]))(?:이야|이에요|예요|입니다|라고 해요?)?(?=[.,!~]|$)/u,
  /^(?:[你您]好[呀啊]?[，,。！ ]*)?(?:我叫(?!外|[车車]|[了你您他她不])|我的名字(?:叫|是)|(?:你可以|以[后後]就?)叫我)(?<name>\p{Script=Han}{2,3}|\p{Lu}\p{Ll}+)[吧啦]?(?=[，。！,]|$)/u,
  /^(?:[你您]好[呀啊]?[，,。！ ]*)?(?:[请請就]?叫我|我是)(?<name>[小阿老]\p{Script=Han}{1,2}|\p{Lu}\p{Ll}+)[吧啦]?(?=[，。！,]|$)/u,
];

/** How it is said alone. */
const MEETING = [
  new RegExp(
    `^(?:\\p{L}+[,!.]? (?:\\p{L}+[,!.]? )?)?(?:${wordsFor('iAm', LATIN)}) (?<name>\\p{Lu}\\p{Ll}+)(?=[.!,]|$| (?:and|und|et|y|e|và) )`,
    'u',
  ),
  /^(?:私は|私の名前は|僕は)?(?<name>[\p{Script=Katakana}ー]{2,8})です[。！]?$/u,
  /^(?:안녕(?:하세요)?[,!.]? ?)?(?:저는|나는|제 이름은|내 이름은) ?(?<name>[가-힣]{2,4}?)(?:이에요|예요|입니다|이야|야|라고 해요?)[.!]?$/u,
];

/** How somebody introduces themselves: "I'm Mia". */
export function nameIn(text: string): string | null {
  const plain = text.trim().replaceAll('’', "'");
  for (const phrase of PHRASES) {
    const name = phrase.exec(plain)?.groups?.name;
    if (name) return name;
  }
  return null;
}

const PHRASES = [
  /^(?:(?:[Hh]i|[Hh]ello|[Hh]ey)[,!.]? )?(?:(?:I'm|I am|[Mm]y name is|[Cc]all me) )(?<name>\p{Lu}\p{Ll}+)[.!]?$/u,
  /^(?:(?:[Hh]i|[Hh]allo|[Hh]ey)[,!.]? )?(?:[Ii]ch (?:heiße|bin(?: die| der)?)|[Mm]ein Name ist|[Nn]enn mich) (?<name>\p{Lu}\p{Ll}+)[.!]?$/u,
  /^(?:私は|私の名前は|僕は|名前は)?(?<name>[\p{Script=Katakana}ー]{2,10}|\p{Script=Han}{1,4})(?:といいます|と言います|と申します)[。！]?$/u,
  /^(?:私は|私の名前は|僕は)?(?<name>[\p{Script=Katakana}ー]{2,8})です[。！]?$/u,
  /^(?:[Ss]alut[,!.]? |[Bb]onjour[,!.]? |[Hh]ola[,!.]? |[Cc]iao[,!.]? )?(?:[Jj]e m'appelle|[Mm]oi,? c'est|[Mm]e llamo|[Mm]i chiamo|[Mm]ình tên(?: là)?|[Tt]ôi tên(?: là)?) (?<name>\p{Lu}\p{Ll}+)[.!]?$/u,
  /^(?:안녕(?:하세요)?[,!.]? ?)?(?:저는|나는|제 이름은|내 이름은) ?(?<name>[가-힣]{2,4}?)(?:이에요|예요|입니다|이야|야|라고 해요?)[.!]?$/u,
  /^我(?:叫|的名字(?:叫|是))(?<name>[\p{L}]{1,10})[。！]?$/u,
];

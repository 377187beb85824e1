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
  /^我(?:叫|的名字(?:叫|是))(?<name>[\p{L}]{1,10})[。！]?$/u,
];

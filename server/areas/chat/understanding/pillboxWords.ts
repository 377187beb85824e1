/** Where the app shows the plans of medicines, and what people have at home. */
const PILLBOX =
  /pill ?(?:box|organi[sz]er)|(?:pillen|tabletten|medikamenten)(?:box|dose)|pilulier|pastillero|portapillole|hộp thuốc|ピルケース|お?薬(?:ケース|箱)|약통|[药藥]盒/iu;

const EMPTY =
  /(?<!\p{L})(?:empty|leer|vide|vac[ií]o|vuoto|trống|nothing (?:is )?(?:in|there))(?!\p{L})|空|から(?:っぽ)?[だです]|비었|비어|[没沒]有?[东東]西/iu;

/** "Put them in (the pillbox)" */
const PUT_IN =
  /(?<!\p{L})(?:put|add|enter|get) (?:them|it|these|those|that|(?:my|all)(?: \p{L}+)+) (?:in|to)|(?:trag|tu|pack|setz|schreib)e? (?:sie|es|die|das|ihn|meine \p{L}+)(?!\p{L})|(?:mets|ajoute|note)-(?:l[ea]s?)|(?:pon|mete|añáde|agréga)l[oa]s?|(?:metti|aggiungi|inserisci)l[oaie]|(?:cho|thêm|bỏ|đưa) (?:nó|chúng|thuốc).* vào|(?:入れて|追加して)|넣어|추가해|(?:放|加|填)(?:进|進|到|入)/iu;

/** "The pillbox is empty?? Put them in": what was told of medicines is missed there. "Refill my pillbox" is to be done. */
export const isMissedInPillbox = (text: string): boolean =>
  PILLBOX.test(text) && (EMPTY.test(text) || PUT_IN.test(text));

import { ANY_MEDICINE } from './doseWords';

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

/** What is left of "show me all my meds", "welche Medikamente habe ich?" and 「薬を見せて」 without the medicine. */
const SHOW =
  /^\P{L}*(?:(?:(?:can you |please )*(?:show|list|tell)(?: me)?|what(?:['’]s| is| are)|which|(?:kannst du |bitte )*(?:zeige?|nenne?|liste)(?: mir)?(?: bitte)?|was sind|welche|(?:montre|affiche|liste|dis)(?:[- ]moi)?|quel(?:le)?s(?: sont)?|(?:mu[eé]stra|ens[eé]ña|lista|d[ií])(?:me)?|(?:cu[aá]les|qu[eé])(?: son)?|(?:mostra|elenca|d[iì])(?:mi)?|fammi vedere|quali(?: sono)?|cho (?:mình|tôi) xem|xem|my|meine|mes|mis|le mie)(?!\p{L})(?:\s+(?:all|of|my|the|alle|meine|die|tou(?:te)?s|mes|les|tod[oa]s|[ml][ia]s|los|tutt[ei]|le|i|mi[ei]|các|những|của (?:mình|tôi)|do i (?:have|take)|habe? ich|nehme? ich|ich nehme?|(?:est-ce que )?je prends|tomo|prendo))*|(?:私|僕)?の?\s*(?:の?一覧)?を?\s*(?:見せて|教えて|見たい)(?:ください)?|(?:내|제)?\s*(?:목록)?을?를?\s*(?:보여|알려) ?(?:줘|주세요)|(?:[给給畀]我看看?|看看?|列出)?我?的?\s*(?:有哪些|有[乜咩]|清[单單])?)\P{L}*$/iu;

/** Whether somebody wants to see which medicines they have. */
export const asksForMedicines = (text: string): boolean =>
  ANY_MEDICINE.test(text) && SHOW.test(text.replace(ANY_MEDICINE, ' '));

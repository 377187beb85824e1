import { amountIn } from './amountIn';
import { foodsIn, type SaidFood } from './foodsIn';

/** What somebody tells of a meal that was entered for them. */
export type MealWords =
  | { says: 'kcal'; kcal: number }
  /** The meal was these; `share` of what was entered, where they say so. */
  | { says: 'foods'; foods: SaidFood[]; isMore: boolean; isLess: boolean }
  /** So much of all. */
  | { says: 'share'; share: number }
  | { says: 'nothing' };

export function hearMeal(text: string): MealWords | null {
  const kcal = KCAL.exec(text)?.slice(1).find(Boolean);
  if (kcal) return { says: 'kcal', kcal: Number(kcal.replace(/[.,\s](?=\d{3})/g, '')) };
  const foods = foodsIn(text);
  const isLess = WITHOUT.test(text);
  if (foods.length > 0) return { says: 'foods', foods, isLess, isMore: ALSO.test(text) };
  if (isLess) return { says: 'nothing' };
  const share = amountIn(text);
  return share !== null && share > 0 && share <= 5 ? { says: 'share', share } : null;
}

const KCAL =
  /(\d[\d.,\s]*)\s*(?:k?cal(?![\p{L}])|kilo?[ck]alor\p{L}*|[ck]alor\p{L}*|calo(?!\p{L})|大卡|千卡|卡|キロカロリー|カロリー|칼로리|킬로칼로리)/iu;
const WITHOUT =
  /(?<!\p{L})(?:no|not|didn['’]?t|without|delete|remove|undo|nothing|kein\p{L}*|nicht|ohne|lösch\p{L}*|entfern\p{L}*|nichts|pas|sans|supprime\p{L}*|enlève\p{L}*|rien|sin|borra\p{L}*|elimina\p{L}*|quita\p{L}*|nada|non|senza|cancella\p{L}*|togli\p{L}*|niente|không|xóa|xoá|bỏ)(?!\p{L})|没|沒|不是|删|刪|去掉|なし|ない|なかった|ません|削除|消して|없|안 먹|삭제|지워|빼/iu;
const ALSO =
  /(?<!\p{L})(?:also|too|plus|another|as well|added?|auch|außerdem|dazu|noch|aussi|encore|ajoute\p{L}*|también|además|añade\p{L}*|agrega\p{L}*|anche|inoltre|aggiungi\p{L}*|thêm|nữa|cũng)(?!\p{L})|也|还|還|再|加上|もう|追加|도(?=\s)|더|추가/iu;

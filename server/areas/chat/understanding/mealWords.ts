import { amountIn } from './amountIn';
import { foodsIn, hasUnknownFood, type SaidFood } from './foodsIn';
import { hasException, isAsked } from './reserves';

/** What somebody tells of a meal that was entered for them. */
export type MealWords =
  | { says: 'kcal'; kcal: number }
  /** It had these, and not those of `without`. */
  | { says: 'foods'; foods: SaidFood[]; without: SaidFood[]; isMore: boolean }
  /** So much of all. */
  | { says: 'share'; share: number }
  | { says: 'nothing' };

const MOST_KCAL = 20_000;

export function hearMeal(text: string): MealWords | null {
  // "How many calories does a banana have?" tells nothing of the meal.
  if (isAsked(text) || (ALL.test(text) && hasException(text))) return null;
  const said = KCAL.exec(text)?.[1];
  if (said) {
    const kcal = Math.round(Number(said.replace(/[.,\s](?=\d{3})/g, '').replace(',', '.')));
    return kcal <= MOST_KCAL ? { says: 'kcal', kcal } : null;
  }
  // "No, it was two eggs" denies no egg.
  const clauses = text.split(CLAUSES);
  const without = clauses.filter((clause) => WITHOUT.test(clause)).flatMap(foodsIn);
  const foods = clauses.filter((clause) => !WITHOUT.test(clause)).flatMap(foodsIn);
  // "A coffee and a croissant" was more than a coffee.
  if (clauses.some(hasUnknownFood)) return null;
  if (foods.length + without.length > 0) {
    return { says: 'foods', foods, without, isMore: ALSO.test(text) };
  }
  if (GONE.test(text)) return { says: 'nothing' };
  const share = WITHOUT.test(text) ? null : amountIn(text);
  // "It was two kebabs" tells of another meal.
  const isShare = share !== null && share > 0 && (share < 1 || (share <= 5 && AS_MUCH.test(text)));
  return isShare ? { says: 'share', share } : null;
}

/** "All but the rice", while "it was not rice but pasta" says what it was. */
const ALL =
  /(?<!\p{L})(?:all|everything|alle?s?|tout\p{L}*|todo\p{L}*|tutt\p{L}*|hết|tất cả)(?!\p{L})|全部|都|다\s|모두/iu;
const AS_MUCH =
  /(?<!\p{L})(?:twice|double|times|(?:doppel|\S*fach)\p{L}*|\S*mal|fois|doble|veces|doppio|volte|gấp|lần)(?!\p{L})|倍|배/iu;

const CLAUSES =
  /[,;.!?，。；！？、]|(?<!\p{L})(?:but|sondern|aber|mais|sino|pero|ma|bensì|nhưng|mà)(?!\p{L})|而是|但|(?<=じゃなくて|ではなくて|말고|아니라|아니고)/iu;
const KCAL =
  /(\d{1,3}(?:[.,\s]\d{3})+(?:[.,]\d{1,2})?(?!\d)|\d+(?:[.,]\d+)?)\s*(?:k?cal(?![\p{L}])|kilo?[ck]alor\p{L}*|[ck]alor\p{L}*|calo(?!\p{L})|大卡|千卡|卡|キロカロリー|カロリー|칼로리|킬로칼로리)/iu;
const WITHOUT =
  /(?<!\p{L})(?:no|not|didn['’]?t|without|delete|remove|undo|nothing|kein\p{L}*|nicht|ohne|lösch\p{L}*|entfern\p{L}*|nichts|pas|sans|supprime\p{L}*|enlève\p{L}*|rien|sin|borra\p{L}*|elimina\p{L}*|quita\p{L}*|nada|non|senza|cancella\p{L}*|togli\p{L}*|niente|không|xóa|xoá|bỏ)(?!\p{L})|没|沒|不是|删|刪|去掉|なし|ない|なかった|じゃなく|ではなく|ません|削除|消して|없|안 먹|말고|아니라|아니고|삭제|지워|빼/iu;
/** The whole meal is none. */
const GONE =
  /(?<!\p{L})(?:delete|remove|undo|nothing(?! else)|did(?:n['’]?t| not) (?:eat|have)|lösch\p{L}*|entfern\p{L}*|nichts|nicht gegessen|supprime\p{L}*|enlève\p{L}*|rien|pas mangé|borra\p{L}*|elimina\p{L}*|quita\p{L}*|nada|no (?:lo )?(?:comí|he comido)|cancella\p{L}*|togli\p{L}*|niente|non (?:l['’])?ho mangiato|xóa|xoá|bỏ|không ăn)(?!\p{L})|删|刪|去掉|[没沒]有?吃|冇食|削除|消して|食べ(?:て(?:い)?)?(?:ない|なかった|ません)|안 먹|삭제|지워|빼/iu;
const ALSO =
  /(?<!\p{L})(?:also|too|plus|another|as well|add|added|auch|außerdem|dazu|noch|aussi|encore|ajoute\p{L}*|también|además|más|añade\p{L}*|agrega\p{L}*|anche|inoltre|aggiungi\p{L}*|thêm|nữa|cũng|(?:toss|throw)(?:ed|n|ing)? in|(?:with|for) (?:it|that|dessert)|nachtisch|dessert|postre|^(?:and|with|und|mit|et|avec|y|con|e|và|với))(?!\p{L})|也|还|還|再|加|もう|も(?=食べ|飲)|追加|도(?=\s)|더|추가/iu;

import type { Translate } from '@/i18n';
import { dynamicKey } from '@/i18n/keys';

type Units = 'fridge.units' | 'cabinet.units';

/** "2 bottles", with the unit in the user's words. */
export function amountText(
  quantity: number | undefined,
  unit: string | undefined,
  units: Units,
  t: Translate,
): string {
  return [quantity, unit && unitText(unit, units, t, quantity)]
    .filter((part) => part !== undefined && part !== '')
    .join(' ');
}

/** What one or so many of a unit are called; a unit without a word stays as it is. */
export const unitText = (unit: string, units: Units, t: Translate, count = 1): string =>
  t(dynamicKey(units, unit === UNNAMED_UNIT ? 'item' : unit), { count, defaultValue: unit });

/** What the service counts in where nobody named a unit. */
const UNNAMED_UNIT = '个';

import type { Translate } from '@/i18n';
import { dynamicKey } from '@/i18n/keys';

/** "2 bottles", with the unit in the user's words; one without a word stays as it is. */
export function amountText(
  quantity: number | undefined,
  unit: string | undefined,
  units: 'fridge.units' | 'cabinet.units',
  t: Translate,
): string {
  return [quantity, unit && t(dynamicKey(units, unit), { defaultValue: unit })]
    .filter((part) => part !== undefined && part !== '')
    .join(' ');
}

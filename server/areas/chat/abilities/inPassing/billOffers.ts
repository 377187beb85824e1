import { formatPrice } from '../../../../../src/domain/subscriptions/currencies';
import type { Service } from '../../../../core/area';
import { billTermsIn } from '../../understanding/billTermsIn';
import { asTitle, matterOf } from '../../understanding/matterOf';
import { nameFor } from '../../understanding/meaningOf';
import { startIn } from '../../understanding/startIn';
import { billTalk, today } from '../subscriptions';
import type { Offers } from './offer';

/** What somebody pays from now on, or no longer. */
export function billOffers(service: Service): Offers<'bill.add' | 'bill.end'> {
  const bills = billTalk(service);
  return {
    'bill.add': (said) => {
      const { text, language } = said;
      const terms = billTermsIn(text, language);
      const [known, ...others] = bills.named(said);
      const numbers = text.match(/\d+(?:[.,]\d+)?/g) ?? [];
      // "The gym went up to 40"
      const price =
        terms.price ?? (known && numbers.length === 1 ? Number(numbers[0]?.replace(',', '.')) : null);
      const currency = known && !terms.isCurrencySaid ? known.currency : terms.currency;
      if (!price || !currency || others.length) return null;
      const name =
        known?.name ?? asTitle(matterOf(nameFor('bill.add', text, language) || terms.words, language));
      if (!name) return null;
      const words = `${name}: ${formatPrice(price, currency)}`;
      const { day: startDate } = startIn(text, language, said.now, said.zone);
      return {
        values: { name: words },
        accept: () =>
          known
            ? bills.change(known.id, { price, currency }, words, said)
            : bills.add(terms, { name, startDate: startDate ?? today(said) }, said),
      };
    },
    'bill.end': (said) => {
      const [bill, ...others] = bills.named(said);
      return bill && !others.length
        ? { values: { name: bill.name }, accept: () => bills.end(bill, said) }
        : null;
    },
  };
}

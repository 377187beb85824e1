import { i18n } from '@/i18n';
import { config } from '@/platform/config';
import { fetchInTime } from '@/services/http/fetchInTime';

const LONGEST_MS = 15_000;

interface Answer {
  contributions?: { date: string; count: number }[];
}

/** How much an account handed in on each day of the last year, as a public service counts it. */
export function fetchContributions(account: string): Promise<Record<string, number>> {
  const address = `${config.contributionsUrl}/v4/${encodeURIComponent(account)}?y=last`;
  return fetchInTime(address, LONGEST_MS, {}, async (response) => {
    if (!response.ok) throw new Error(i18n.t('errors.api.fetch_failed'));
    const { contributions = [] }: Answer = await response.json();
    return Object.fromEntries(contributions.map(({ date, count }) => [date, count]));
  });
}

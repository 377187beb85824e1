import { type Dose, type HealthSummary, withDose } from '@/domain/health/medication';
import { loadCachedHealthSummary, saveCachedHealthSummary } from '@/services/health/healthSummaryCache';
import { getHealthSummary } from '@/services/health/medicationApi';
import { usersWork } from '@/sync/usersWork';

interface SentDose {
  dose: Dose;
  isTaken: boolean;
}

/** For each question under way, what the service was told since it was asked. */
const questions = new Set<SentDose[]>();
let lastWrite: Promise<unknown> = Promise.resolve();

/** Asks for a day's summary and keeps it. An answer from before a tick was sent must not take the tick away. */
export async function fetchHealthDay(date: string): Promise<HealthSummary> {
  const isStillThere = usersWork();
  const sentMeanwhile: SentDose[] = [];
  questions.add(sentMeanwhile);
  try {
    let summary = await getHealthSummary(date);
    for (const { dose, isTaken } of sentMeanwhile) summary = withDose(summary, dose, isTaken);
    if (isStillThere()) void inTurn(() => saveCachedHealthSummary(date, summary));
    return summary;
  } finally {
    questions.delete(sentMeanwhile);
  }
}

/** Keeps in the stored day what the service has just been told: without a network that day is all there is. */
export function keepSentDose(dose: Dose, isTaken: boolean): Promise<void> {
  for (const sent of questions) sent.push({ dose, isTaken });
  const isStillThere = usersWork();
  return inTurn(async () => {
    const summary = await loadCachedHealthSummary(dose.date);
    if (summary && isStillThere()) await saveCachedHealthSummary(dose.date, withDose(summary, dose, isTaken));
  });
}

/** One change of the stored day after the other. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const result = lastWrite.then(work);
  lastWrite = result.catch(() => undefined);
  return result;
}

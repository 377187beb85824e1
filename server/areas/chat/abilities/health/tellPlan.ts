import type { MedicationPlanInput } from '../../../../../src/domain/health/medication';
import { scheduleSummary } from '../../../../../src/domain/health/scheduleSummary';
import { appTexts } from '../../answers/appTexts';
import { DOSE_TEXTS } from '../../answers/doseTexts';
import { HEALTH_TEXTS } from '../../answers/healthTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';
import type { ChatLanguage } from '../../understanding/languageOf';

/**
 * Leads to the place in Health where something is kept that can't be told here. Nothing of a plan is ever guessed, and nobody
 * here knows whether two are too many, or it is too late for one.
 */
export function tellPlan(
  { language }: Said,
  words: 'askPharmacy' | 'toEnter' | 'sleepNote' = 'askPharmacy',
  plans: (MedicationPlanInput & { id?: number })[] = [],
): Answer {
  const t = appTexts(language);
  const places = [t('health.pillbox.title'), t(`health.titles.medication${plans.length ? 's' : '_add'}`)];
  const [name, place] =
    words === 'sleepNote'
      ? [t('health.titles.activity'), '/activity']
      : [places.join(' → '), plans.length ? '/medications' : '/medication-form'];
  const told = say({ ...DOSE_TEXTS[language], ...HEALTH_TEXTS[language] }[words], { name }).replace(
    name,
    linkTo(place, name),
  );
  const rows = plans.map(({ id, ...plan }) =>
    id === undefined
      ? planText(plan, language)
      : linkTo(`/medication-form?id=${id}`, planText(plan, language)),
  );
  // A "yes" behind it is said of no older button.
  return { text: [...rows, told].join('\n\n'), isUnknown: true, metadata: { buttons: {} } };
}

const linkTo = (place: string, name: string): string => `[${say('{name}', { name })}](${place})`;

/** "Medikinet · 20mg · Every day · 08:00" */
export const planText = (plan: MedicationPlanInput, language: ChatLanguage): string =>
  [plan.name, plan.dosage, plan.note, scheduleSummary(plan, appTexts(language))].filter(Boolean).join(' · ');

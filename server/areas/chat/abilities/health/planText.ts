import type { MedicationPlanInput } from '../../../../../src/domain/health/medication';
import { scheduleSummary } from '../../../../../src/domain/health/scheduleSummary';
import { appTexts } from '../../answers/appTexts';
import type { ChatLanguage } from '../../understanding/languageOf';

/** "Medikinet · 20mg · Every day · 08:00" */
export const planText = (plan: MedicationPlanInput, language: ChatLanguage): string =>
  [plan.name, plan.dosage, plan.note, scheduleSummary({ ...plan, id: 0 }, appTexts(language))]
    .filter(Boolean)
    .join(' · ');

import { written } from '@/domain/time/dateTexts';
import { movedBy } from '@/domain/time/dayStart';
import { readDate } from '@/domain/time/wallTime';

/** The cards that name a day or a week; each writes it in its own way. */
export type DatedCard = 'daily' | 'weekly' | 'snapshot' | 'routine';

/** A text such as 2024-05-01 names that very day wherever the device is; one that is no date comes back as it is. */
export function reportDay(text: string, card: DatedCard, language: string): string {
  const day = readDate(text);
  return Number.isNaN(day.getTime()) ? text : dayText(day, card, language);
}

/** From a week's first day to its last. */
export function reportWeek(weekStart: string, card: 'weekly' | 'snapshot', language: string): string {
  const first = readDate(weekStart);
  if (Number.isNaN(first.getTime())) return weekStart;
  const days = [first, movedBy(first, 6)].map((day) => dayText(day, card, language));
  return days.join(card === 'weekly' ? ' - ' : ' – ');
}

const dayText = (day: Date, card: DatedCard, language: string) =>
  written(day, LOCALES[card][language] ?? OTHER_LOCALE[card], STYLES[card]);

const STYLES = {
  daily: { weekday: 'long', month: 'short', day: 'numeric' },
  weekly: { month: 'short', day: 'numeric' },
  snapshot: { month: 'long', day: 'numeric' },
  routine: { weekday: 'long', month: 'long', day: 'numeric' },
} as const;

const ASIAN = { en: 'en-US', ja: 'ja-JP', zh: 'zh-CN', 'zh-TW': 'zh-TW', 'zh-HK': 'zh-HK' };
const EUROPEAN = { es: 'es-ES', de: 'de-DE', it: 'it-IT', fr: 'fr-FR', ko: 'ko-KR' };

const LOCALES: Record<DatedCard, Record<string, string>> = {
  daily: ASIAN,
  weekly: { ...ASIAN, ...EUROPEAN },
  snapshot: { ...ASIAN, ...EUROPEAN, vi: 'vi-VN' },
  routine: ASIAN,
};

const OTHER_LOCALE = { daily: 'en-US', weekly: 'zh-CN', snapshot: 'zh-CN', routine: 'zh-CN' };

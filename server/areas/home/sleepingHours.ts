import type { Db } from '../../core/database';
import { appTexts } from '../chat/answers/appTexts';
import type { ChatLanguage } from '../chat/understanding/languageOf';
import { RITUAL_TEXTS } from './ritualTexts';
import { minutesOf } from './ritualTimes';

/** A point of a day that the app proposes; who typed it has its name, who chose it among the proposals its picture. */
type Preset = 'wake_up' | 'breakfast' | 'lunch' | 'dinner' | 'sleep';

export const presetNames = (...presets: Preset[]): string[] =>
  (Object.keys(RITUAL_TEXTS) as ChatLanguage[]).flatMap((language) =>
    presets.map((preset) => appTexts(language)(`routine.template.preset_${preset}`)),
  );

interface Point {
  title: string;
  icon: string;
  time: string;
}

const NAMED = presetNames('wake_up', 'breakfast', 'lunch', 'dinner', 'sleep');
const WAKING = { names: presetNames('wake_up'), icon: '🌅', usual: '08:00' };
const SLEEPING = { names: presetNames('sleep'), icon: '🌙', usual: '22:00' };

/** Answers whether somebody sleeps at a minute of their day, by the schedule that counts for them. */
export function sleepingHours(db: Db): (userId: string, minute: number) => boolean {
  const find = db.prepare<[string], Point>(`
    SELECT title, icon, start_time AS time
    FROM routine_anchors JOIN routine_templates ON routine_templates.id = template_id
    WHERE user_id = ? AND is_default`);
  return (userId, minute) => {
    const points = find.all(userId);
    const [wakes, sleeps] = [WAKING, SLEEPING].map(({ names, icon, usual }) => {
      const point =
        points.find(({ title }) => names.includes(title)) ??
        points.find((one) => one.icon === icon && !NAMED.includes(one.title));
      return minutesOf(point?.time ?? usual);
    }) as [number, number];
    return wakes < sleeps ? minute < wakes || minute >= sleeps : minute >= sleeps && minute < wakes;
  };
}

import type { DoodleName } from './doodleNames';
import { FOCUS_KEYWORDS } from './focusKeywords';
import { TAG_ICON_MAP } from './tagIcons';

/** What a task, or the task of a finished focus session, tells about its activity. */
export interface ActivityItem {
  id?: number | null;
  title?: string | null;
  category?: string | null;
  tags?: readonly string[] | null;
}

/** The drawing for what the user does in a task: by its tags, else by its category. */
export function focusActivityIcon(item: ActivityItem | null | undefined): DoodleName {
  for (const tag of item?.tags ?? []) {
    const icon = tagIcon(tag.toLowerCase().trim());
    if (icon && icon !== NEUTRAL) return icon;
  }
  return CATEGORY_ICONS.get(item?.category?.toLowerCase() ?? '') ?? NEUTRAL;
}

/** The drawing for a workout type, such as "strength_training". */
export function workoutActivityIcon(activityType: string): DoodleName {
  if (/strength|weight|interval|boxing|martial/.test(activityType)) return 'dumbbell';
  if (activityType.startsWith('swimming')) return 'waves';
  if (activityType.startsWith('biking')) return 'bike';
  if (/yoga|pilates|stretching/.test(activityType)) return 'sprout';
  return 'footprints';
}

const NEUTRAL = 'hourglass';

/** The first word that is known decides, even when it is a neutral one. */
function tagIcon(tag: string): DoodleName | undefined {
  return (
    lookup(tag) ??
    tag
      .split(/[\s_-]+/)
      .map(lookup)
      .find(Boolean)
  );
}

function lookup(word: string): DoodleName | undefined {
  return TAG_ICON_MAP.get(word) ?? FOCUS_KEYWORDS.get(word);
}

const CATEGORY_ICONS: ReadonlyMap<string, DoodleName> = new Map([
  ['work', 'laptop'],
  ['health', 'apple'],
  ['personal', 'star'],
  ['finance', 'coin'],
  ['learning', 'book'],
  ['shopping', 'bag'],
  ['social', 'people'],
  ['home', 'house'],
  ['travel', 'suitcase'],
  ['family', 'heart'],
  ['hobby', 'palette'],
  ['life', 'sun'],
  ['admin', 'checklist'],
  ['development', 'code'],
  ['writing', 'pencil'],
  ['marketing', 'chart'],
  ['branding', 'palette'],
]);

/*
 * Describes the groups of tips in the usage guide, in the order in which they are drawn.
 * UsageGuideList walks through the records, and GuideGroup turns each into a heading and its
 * numbered tips.
 */
import type { GlyphFamily, GlyphName } from '@/components/ui/glyphs';

/**
 * Also the React key and the mark of the open group, so no two records may share one.
 */
export type GuideTopic =
  | 'task_form'
  | 'task_reminder'
  | 'task_repeat'
  | 'ai_decompose'
  | 'habit_form'
  | 'fridge_form'
  | 'cabinet_form'
  | 'subscription_form';

export interface GuideGroupRecord {
  /** Its title and its tips are the texts of that name. */
  topic: GuideTopic;
  /**
   * Has to be the family that contains the icon; the two fields are typed separately.
   */
  family: GlyphFamily;
  icon: GlyphName;
  /**
   * How many texts exist, numbered from 0: 3 stands for _0, _1 and _2.
   */
  tips: number;
}

export const GUIDE_GROUPS: readonly GuideGroupRecord[] = [
  { topic: 'task_form', family: 'rounded', icon: 'create-outline', tips: 4 },
  { topic: 'task_reminder', family: 'rounded', icon: 'notifications-outline', tips: 3 },
  { topic: 'task_repeat', family: 'rounded', icon: 'repeat-outline', tips: 3 },
  { topic: 'ai_decompose', family: 'rounded', icon: 'git-branch-outline', tips: 4 },
  { topic: 'habit_form', family: 'classic', icon: 'star', tips: 4 },
  { topic: 'fridge_form', family: 'classic', icon: 'snowflake-o', tips: 3 },
  { topic: 'cabinet_form', family: 'rounded', icon: 'cube-outline', tips: 3 },
  { topic: 'subscription_form', family: 'classic', icon: 'credit-card', tips: 3 },
];

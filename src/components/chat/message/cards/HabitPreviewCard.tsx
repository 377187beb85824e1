import { useLocalization } from '@/components/shell/LocalizationProvider';
import { HabitIcon } from '@/components/ui/doodles/HabitIcon';
import type { RoundedGlyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import type { MessageKey } from '@/i18n';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  habitTitle: string;
  isCompleted?: boolean;
  actionType?: string;
  /** "daily" or "weekly". */
  frequency?: string;
  icon?: string;
  color?: string;
  note?: string;
  onPress?: () => void;
}

export function HabitPreviewCard({
  habitTitle,
  isCompleted = false,
  actionType,
  frequency = 'daily',
  icon = 'star',
  color = '#4A90E2',
  note,
  onPress,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (!habitTitle?.trim()) {
    console.warn('[HabitPreviewCard] 习惯标题为空，跳过渲染');
    return null;
  }
  const sign = ICONS[icon];
  return (
    <CardFrame onPress={onPress}>
      <CardRow
        icon={sign ? { name: sign, color: color || colors.accent.blue } : <HabitIcon icon={icon} size={22} />}
        title={habitTitle}
        titleLines={1}
        isDone={isCompleted}
      >
        {note ? <CardLabel lines={1} text={note} /> : null}
        <CardLabels>
          <CardLabel
            icon={isCompleted ? 'checkmark-circle' : 'ellipse-outline'}
            color={isCompleted ? colors.status.success : undefined}
            text={t(labelOf(actionType, isCompleted))}
          />
          <CardLabel
            text={t(`chat_responses.habit.frequency.${frequency === 'daily' ? 'daily' : 'weekly'}`)}
          />
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}

function labelOf(actionType: string | undefined, isCompleted: boolean): MessageKey {
  switch (actionType) {
    case 'HABIT_CHECKED_IN':
      return 'chat_responses.habit.checked_in';
    case 'HABIT_ALREADY_CHECKED_IN':
      return 'chat_responses.habit.already_checked_in';
    case 'HABITS_QUERIED':
      return isCompleted ? 'chat_responses.habit.today_completed' : 'chat_responses.habit.pending';
    case 'HABIT_CREATED':
      return 'habit_form.success.habit_created';
    case 'HABIT_UPDATED':
      return 'habit_form.success.habit_updated';
    default:
      return isCompleted ? 'chat_responses.habit.completed' : 'chat_responses.habit.checked_in';
  }
}

/** Glyphs by the names that habits keep; the others have a drawing. */
const ICONS: Record<string, RoundedGlyph | undefined> = {
  star: 'star',
  fitness: 'fitness',
  book: 'book',
  water: 'water',
  heart: 'heart',
  leaf: 'leaf',
  flash: 'flash',
  moon: 'moon-outline',
  sunny: 'sunny',
  walk: 'walk',
  bicycle: 'bicycle',
  restaurant: 'restaurant',
  'musical-notes': 'musical-notes',
  'game-controller': 'game-controller',
  code: 'code-slash',
  camera: 'camera',
};

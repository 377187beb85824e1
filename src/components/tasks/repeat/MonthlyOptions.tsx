import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { tabStop } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, RADIUS, SPACE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import type { RepeatRuleState } from '@/domain/tasks/repeatFields';
import { formatMonthlyDay, formatMonthlyDayOfWeek, formatMonthlyWeek } from '@/domain/tasks/repeatPresets';
import { styles } from './styles';
import { ValueButton } from './ValueButton';

type MonthlyType = RepeatRuleState['monthlyType'];

interface Props
  extends Pick<
    RepeatRuleState,
    'monthlyType' | 'monthlyDayOfMonth' | 'monthlyWeekOfMonth' | 'monthlyDayOfWeek'
  > {
  onMonthlyTypeChange: (type: MonthlyType) => void;
  onShowDaySelector: () => void;
  onShowWeekSelector: () => void;
  onShowDayOfWeekSelector: () => void;
}

/** Whether a month's day is known by its number or by its place among the weekdays. */
export function MonthlyOptions(props: Props) {
  const { monthlyType, monthlyDayOfMonth, monthlyWeekOfMonth, monthlyDayOfWeek, onMonthlyTypeChange } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const byDay = monthlyType === 'DAY_OF_MONTH';
  return (
    <View style={styles.control}>
      <Text style={[styles.label, { color: colors.textSecondary }]}>{t('task_form.repeat_on')}</Text>
      <View role="radiogroup" aria-label={t('task_form.repeat_on')}>
        <Option
          text={t('task_form.repeat_monthly_day_of_month')}
          isChosen={byDay}
          onChoose={() => onMonthlyTypeChange('DAY_OF_MONTH')}
        >
          <ValueButton
            text={formatMonthlyDay(monthlyDayOfMonth, t)}
            disabled={!byDay}
            onPress={props.onShowDaySelector}
          />
        </Option>
        <Option
          text={t('task_form.repeat_monthly_day_of_week')}
          isChosen={!byDay}
          onChoose={() => onMonthlyTypeChange('DAY_OF_WEEK')}
        >
          <ValueButton
            text={formatMonthlyWeek(monthlyWeekOfMonth, t)}
            disabled={byDay}
            onPress={props.onShowWeekSelector}
          />
          <ValueButton
            text={formatMonthlyDayOfWeek(monthlyDayOfWeek, t)}
            disabled={byDay}
            onPress={props.onShowDayOfWeekSelector}
          />
        </Option>
      </View>
    </View>
  );
}

interface OptionProps {
  text: string;
  isChosen: boolean;
  onChoose: () => void;
  /** What opens its values. */
  children: ReactNode;
}

function Option({ text, isChosen, onChoose, children }: OptionProps) {
  const { colors } = useThemeContext();
  const { blue } = colors.accent;
  return (
    <View style={own.option}>
      <Pressable
        role="radio"
        {...tabStop(isChosen)}
        aria-checked={isChosen}
        aria-label={text}
        onPress={onChoose}
        style={own.press}
      />
      <View style={own.name}>
        <View style={[own.ring, { borderColor: isChosen ? blue : colors.textSecondary }]}>
          {isChosen ? <View style={[own.dot, { backgroundColor: blue }]} /> : null}
        </View>
        <Text aria-hidden style={[styles.text, { color: colors.text }]}>
          {text}
        </Text>
      </View>
      {children}
    </View>
  );
}

const own = StyleSheet.create({
  option: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT + SPACE.s,
    paddingVertical: SPACE.xs,
  },
  press: { ...StyleSheet.absoluteFill, borderRadius: RADIUS.button, ...FOCUS_INSIDE },
  name: { pointerEvents: 'none', flexDirection: 'row', alignItems: 'center', gap: 10 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});

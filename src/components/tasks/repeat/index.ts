export { useRepeatRuleState } from '@/hooks/tasks/useRepeatRuleState';
export { CustomRuleInput } from './CustomRuleInput';
export { EndConditionSelector } from './EndConditionSelector';
export { IntervalSelector } from './IntervalSelector';
export { MonthlyOptions } from './MonthlyOptions';
export {
  MonthlyDayOfWeekSelectorModal,
  MonthlyDaySelectorModal,
  MonthlyWeekSelectorModal,
} from './MonthlySelectors';
export { RepeatPresetSelector } from './RepeatPresetSelector';
export { styles } from './styles';
export { TaskRepeatSection } from './TaskRepeatSection';
export { WeekdaySelector } from './WeekdaySelector';
export { YearlyOptions } from './YearlyOptions';

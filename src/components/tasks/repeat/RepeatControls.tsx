import type { SimpleRepeatPreset } from '@/domain/tasks/repeatPresets';
import type { RepeatRuleControls } from '@/hooks/tasks/useRepeatRuleState';
import { CustomRuleInput } from './CustomRuleInput';
import { EndConditionSelector } from './EndConditionSelector';
import { IntervalSelector } from './IntervalSelector';
import { MonthlyOptions } from './MonthlyOptions';
import {
  MonthlyDayOfWeekSelectorModal,
  MonthlyDaySelectorModal,
  MonthlyWeekSelectorModal,
} from './MonthlySelectors';
import { WeekdaySelector } from './WeekdaySelector';
import { YearlyOptions } from './YearlyOptions';

/** What the chosen preset lets the user set. */
export function RepeatControls(controls: RepeatRuleControls) {
  const { state, actions, modalVisibility, modalActions } = controls;
  const { repeatPreset } = state;
  if (repeatPreset === 'none') return null;
  if (repeatPreset === 'custom') {
    return <CustomRuleInput value={state.customRecurrenceInput} onChange={actions.handleCustomRuleChange} />;
  }
  const DaysOfPreset = DAYS[repeatPreset];
  return (
    <>
      <IntervalSelector
        repeatPreset={repeatPreset}
        repeatInterval={state.repeatInterval}
        onIntervalChange={actions.setRepeatInterval}
      />
      {DaysOfPreset ? <DaysOfPreset {...controls} /> : null}
      <EndConditionSelector
        {...state}
        showEndDatePicker={modalVisibility.showEndDatePicker}
        onEndTypeChange={actions.setEndType}
        onEndDateChange={actions.setEndDate}
        onEndCountChange={actions.setEndCount}
        onShowEndDatePicker={() => modalActions.setShowEndDatePicker(true)}
        onHideEndDatePicker={() => modalActions.setShowEndDatePicker(false)}
      />
    </>
  );
}

const WeekDays = ({ state, actions }: RepeatRuleControls) => (
  <WeekdaySelector selectedWeekdays={state.selectedWeekdays} onToggleWeekday={actions.toggleWeekday} />
);

function MonthDays({ state, actions, modalVisibility, modalActions }: RepeatRuleControls) {
  return (
    <>
      <MonthlyOptions
        {...state}
        onMonthlyTypeChange={actions.setMonthlyType}
        onShowDaySelector={() => modalActions.setShowMonthlyDaySelector(true)}
        onShowWeekSelector={() => modalActions.setShowMonthlyWeekSelector(true)}
        onShowDayOfWeekSelector={() => modalActions.setShowMonthlyDayOfWeekSelector(true)}
      />
      <MonthlyDaySelectorModal
        visible={modalVisibility.showMonthlyDaySelector}
        onClose={() => modalActions.setShowMonthlyDaySelector(false)}
        selectedDay={state.monthlyDayOfMonth}
        onSelect={actions.setMonthlyDayOfMonth}
      />
      <MonthlyWeekSelectorModal
        visible={modalVisibility.showMonthlyWeekSelector}
        onClose={() => modalActions.setShowMonthlyWeekSelector(false)}
        selectedWeek={state.monthlyWeekOfMonth}
        onSelect={actions.setMonthlyWeekOfMonth}
      />
      <MonthlyDayOfWeekSelectorModal
        visible={modalVisibility.showMonthlyDayOfWeekSelector}
        onClose={() => modalActions.setShowMonthlyDayOfWeekSelector(false)}
        selectedDayOfWeek={state.monthlyDayOfWeek}
        onSelect={actions.setMonthlyDayOfWeek}
      />
    </>
  );
}

const YearDay = ({ state, actions, modalVisibility, modalActions }: RepeatRuleControls) => (
  <YearlyOptions
    {...state}
    showDatePicker={modalVisibility.showYearlyDatePicker}
    onShowDatePicker={() => modalActions.setShowYearlyDatePicker(true)}
    onHideDatePicker={() => modalActions.setShowYearlyDatePicker(false)}
    onDateChange={(month, day) => {
      actions.setYearlyMonth(month);
      actions.setYearlyDayOfMonth(day);
    }}
  />
);

const DAYS: Record<SimpleRepeatPreset, ((controls: RepeatRuleControls) => React.ReactNode) | null> = {
  daily: null,
  weekly: WeekDays,
  monthly: MonthDays,
  yearly: YearDay,
};

import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { calculateNextTaskInfo } from '@/domain/tasks/nextTask';
import {
  changeControls,
  choosePreset,
  openRule,
  type RepeatEditor,
  rereadRule,
  stateOnDay,
  writeRule,
} from '@/domain/tasks/repeatEditor';
import type { RepeatRuleState } from '@/domain/tasks/repeatFields';
import type { RepeatPreset } from '@/domain/tasks/repeatPresets';
import { getLocalizedRepeatSummary } from '@/domain/tasks/repeatSummary';
import { convertToTimezoneDayStart } from '@/domain/time/dayStart';
import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';

interface Options {
  /** The owner holds the rule; the hook only tells what the user makes of it. */
  recurrenceRule: string | null | undefined;
  onRecurrenceRuleChange: (rule: string | null) => void;
  startAt: Date | null | undefined;
  dueAt: Date | null | undefined;
  /** In which the days of the rule count; left out, the device's. */
  timezone?: string;
  locale: string;
  t: Translate;
}

const CLOSED = {
  showYearlyDatePicker: false,
  showEndDatePicker: false,
  showMonthlyDaySelector: false,
  showMonthlyWeekSelector: false,
  showMonthlyDayOfWeekSelector: false,
};

/** The controls of the repeat editor, kept in step with a rule. */
export function useRepeatRuleState(options: Options) {
  const { recurrenceRule, onRecurrenceRuleChange, startAt, dueAt, timezone, locale, t } = options;
  const [today] = useState(() => new Date(clock.now()));
  const reference = convertToTimezoneDayStart(startAt ?? dueAt ?? today, timezone);
  const given = recurrenceRule || null;
  const [editor, setEditor] = useState(() => openRule(given, reference));
  const [seen, setSeen] = useState({ given, reference });
  const [modalVisibility, setModalVisibility] = useState(CLOSED);

  const isMoved = seen.reference.getTime() !== reference.getTime();
  if (seen.given !== given || isMoved) {
    setSeen({ given, reference });
    const state = stateOnDay(editor.state, seen.reference, reference);
    if (given !== editor.rule) setEditor(openRule(given, reference, state));
    else if (isMoved) setEditor(rereadRule({ ...editor, state }, reference));
  }

  // Two controls may change before the next drawing.
  const latest = useRef(editor);
  useLayoutEffect(() => {
    latest.current = editor;
  }, [editor]);
  const apply = (change: (last: RepeatEditor) => RepeatEditor) => {
    const last = latest.current;
    const next = change(last);
    latest.current = next;
    setEditor(next);
    if (next.rule !== last.rule) onRecurrenceRuleChange(next.rule);
  };
  const set =
    <Field extends keyof RepeatRuleState>(field: Field) =>
    (value: RepeatRuleState[Field]) =>
      apply((last) => changeControls(last, { [field]: value }, reference));
  const show = (modal: keyof typeof CLOSED) => (isShown: boolean) =>
    setModalVisibility((last) => ({ ...last, [modal]: isShown }));

  const { rule, state } = editor;
  const { repeatPreset } = state;
  return {
    state,
    actions: {
      setRepeatPreset: set('repeatPreset'),
      setCustomRecurrenceInput: set('customRecurrenceInput'),
      setSelectedWeekdays: set('selectedWeekdays'),
      setRepeatInterval: set('repeatInterval'),
      setMonthlyType: set('monthlyType'),
      setMonthlyDayOfMonth: set('monthlyDayOfMonth'),
      setMonthlyWeekOfMonth: set('monthlyWeekOfMonth'),
      setMonthlyDayOfWeek: set('monthlyDayOfWeek'),
      setYearlyMonth: set('yearlyMonth'),
      setYearlyDayOfMonth: set('yearlyDayOfMonth'),
      setEndType: set('endType'),
      setEndDate: set('endDate'),
      setEndCount: set('endCount'),
      handleRepeatPresetChange: (preset: RepeatPreset) =>
        apply((last) => choosePreset(last, preset, reference)),
      handleCustomRuleChange: (text: string) => apply((last) => writeRule(last, text, reference)),
      toggleWeekday: (index: number) =>
        apply((last) => {
          const { selectedWeekdays: days } = last.state;
          const selectedWeekdays = days.includes(index)
            ? days.filter((other) => other !== index)
            : [...days, index].sort((a, b) => a - b);
          return changeControls(last, { selectedWeekdays }, reference);
        }),
    },
    modalVisibility,
    modalActions: {
      setShowYearlyDatePicker: show('showYearlyDatePicker'),
      setShowEndDatePicker: show('showEndDatePicker'),
      setShowMonthlyDaySelector: show('showMonthlyDaySelector'),
      setShowMonthlyWeekSelector: show('showMonthlyWeekSelector'),
      setShowMonthlyDayOfWeekSelector: show('showMonthlyDayOfWeekSelector'),
    },
    nextTaskInfo: useMemo(
      () => calculateNextTaskInfo(rule, repeatPreset, startAt, dueAt, timezone),
      [rule, repeatPreset, startAt, dueAt, timezone],
    ),
    repeatSummary: getLocalizedRepeatSummary({
      recurrenceRule: rule,
      presetHint: repeatPreset,
      locale,
      t,
      referenceDate: startAt || dueAt ? reference : null,
      showRawRuleForCustom: true,
    }),
  };
}

export type RepeatRuleControls = ReturnType<typeof useRepeatRuleState>;

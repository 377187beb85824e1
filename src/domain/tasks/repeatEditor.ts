import { buildRepeatRule } from './buildRepeatRule';
import { FIRST_REPEAT_FIELDS, type RepeatRuleState, readRepeatFields } from './repeatFields';
import { derivePresetFromRrule, type RepeatPreset } from './repeatPresets';
import { normalizeRruleInput } from './repeatRule';
import { parseRruleTokens, type RruleTokens } from './rruleTokens';

/** A rule beside its controls. The rule changes only by what the user does to the controls. */
export interface RepeatEditor {
  rule: string | null;
  state: RepeatRuleState;
}

/** The editor of a rule that was given from outside; the reference date is the day on which the series begins. */
export function openRule(
  given: string | null | undefined,
  reference: Date,
  last: RepeatRuleState = FIRST_STATE,
): RepeatEditor {
  const rule = given || null;
  const repeatPreset = derivePresetFromRrule(rule);
  return {
    rule,
    state: {
      ...readRepeatFields(rule, last, reference),
      repeatPreset,
      customRecurrenceInput: repeatPreset === 'custom' ? (rule ?? '') : '',
    },
  };
}

/** The series begins on another day, which decides what its rule leaves open. */
export const rereadRule = ({ rule, state }: RepeatEditor, reference: Date): RepeatEditor => ({
  rule,
  state: rule ? { ...state, ...readRepeatFields(rule, state, reference) } : state,
});

/** What the controls hold for other presets goes along with the day, where it was just that of the start. */
export function stateOnDay(state: RepeatRuleState, from: Date, to: Date): RepeatRuleState {
  const isDay = state.monthlyDayOfMonth === from.getDate();
  const isYearDay = state.yearlyMonth === from.getMonth() + 1 && state.yearlyDayOfMonth === from.getDate();
  const isWeekday = state.selectedWeekdays.length === 1 && state.selectedWeekdays[0] === from.getDay();
  return {
    ...state,
    ...(isDay && { monthlyDayOfMonth: to.getDate() }),
    ...(isYearDay && yearDayOf(to)),
    ...(isWeekday && { selectedWeekdays: [to.getDay()] }),
  };
}

/** The user has changed controls. */
export function changeControls(
  editor: RepeatEditor,
  change: Partial<RepeatRuleState>,
  reference: Date,
): RepeatEditor {
  const state = { ...editor.state, ...change };
  const changed = (Object.keys(change) as (keyof RepeatRuleState)[]).some(
    (field) => change[field] !== editor.state[field],
  );
  if (!changed) return editor;
  if (!isSimple(state.repeatPreset)) return { ...editor, state };
  const rule = ruleAfter(editor, state, reference);
  const lostDays = rule !== editor.rule && state.selectedWeekdays.length === 0;
  if (state.repeatPreset === 'weekly' && lostDays) state.selectedWeekdays = [reference.getDay()];
  return { rule, state };
}

export function choosePreset(
  editor: RepeatEditor,
  repeatPreset: RepeatPreset,
  reference: Date,
): RepeatEditor {
  const { state } = editor;
  if (repeatPreset === 'none') return openRule(null, reference);
  if (repeatPreset === 'custom') {
    const rule = normalizeRruleInput(editor.rule);
    return { rule: rule || null, state: { ...state, repeatPreset, customRecurrenceInput: rule } };
  }
  const change: Partial<RepeatRuleState> = { repeatPreset, customRecurrenceInput: '' };
  if (repeatPreset === 'weekly' && state.selectedWeekdays.length === 0) {
    change.selectedWeekdays = [reference.getDay()];
  }
  // The 1st is where the control stands before anybody has chosen a day.
  const isDayOpen = state.monthlyType === 'DAY_OF_MONTH' && state.monthlyDayOfMonth === 1;
  if (repeatPreset === 'monthly' && isDayOpen && state.repeatPreset !== 'monthly') {
    change.monthlyDayOfMonth = reference.getDate();
  }
  const isYearDayOpen = state.yearlyMonth === 1 && state.yearlyDayOfMonth === 1;
  if (repeatPreset === 'yearly' && isYearDayOpen && state.repeatPreset !== 'yearly') {
    Object.assign(change, yearDayOf(reference));
  }
  return changeControls(editor, change, reference);
}

/** A rule that the user has written; one that has controls is shown by them. */
export const writeRule = (editor: RepeatEditor, text: string, reference: Date): RepeatEditor =>
  openRule(normalizeRruleInput(text), reference, editor.state);

const yearDayOf = (day: Date) => ({ yearlyMonth: day.getMonth() + 1, yearlyDayOfMonth: day.getDate() });

const FIRST_STATE: RepeatRuleState = {
  ...FIRST_REPEAT_FIELDS,
  repeatPreset: 'none',
  customRecurrenceInput: '',
};

const isSimple = (preset: RepeatPreset) => preset !== 'none' && preset !== 'custom';

/** The parts of a rule that belong to one control each. */
const PARTS = [['FREQ'], ['INTERVAL'], ['BYMONTH', 'BYMONTHDAY', 'BYDAY', 'BYSETPOS'], ['COUNT', 'UNTIL']];

/**
 * Rules of other calendars can say more than the controls show, such as a second day of the month. What belongs to
 * controls that were left alone therefore stays as it is written.
 */
function ruleAfter({ rule, state: before }: RepeatEditor, after: RepeatRuleState, reference: Date): string {
  const built = (state: RepeatRuleState) =>
    parseRruleTokens(
      buildRepeatRule({ ...state, preset: state.repeatPreset, getReferenceDate: () => reference }) ?? '',
    );
  const next = built(after);
  if (rule === null || before.repeatPreset !== after.repeatPreset) return ruleOf(next);
  const last = built(before);
  const written = parseRruleTokens(rule);
  const isLeftAlone = (names: string[]) => names.every((name) => next[name] === last[name]);
  if (PARTS.every(isLeftAlone)) return rule;
  const kept = PARTS.filter(isLeftAlone).flat();
  return ruleOf(
    Object.fromEntries(PARTS.flat().map((name) => [name, (kept.includes(name) ? written : next)[name]])),
  );
}

const ruleOf = (tokens: RruleTokens) =>
  normalizeRruleInput(
    Object.entries(tokens)
      .map(([name, value]) => `${name}=${value ?? ''}`)
      .join(';'),
  );

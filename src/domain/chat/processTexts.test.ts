/*
 * Checks the words that tell of the assistant's steps: the summary of a finished process, its
 * duration, the label of a single step, and the names of tools. The texts come from the app's real
 * i18n, so a changed translation breaks these expectations too. Nothing is mocked and no state is
 * shared.
 */
import { i18n } from '@/i18n';
import type { ProcessStep } from './liveProcess';
import {
  buildProcessSummary,
  formatProcessDuration,
  getLiveStepLabel,
  getProcessStepLabel,
} from './processTexts';
import { getToolDisplayName, getToolPresentation } from './toolTexts';

const { t } = i18n;
const step = (name: string, kind = 'read', status: ProcessStep['status'] = 'done') => ({
  name,
  kind,
  status,
});

// The failed getWeather is not counted. The other five steps form four groups, of which the two
// written ones are shown although queryTasks ran first, and "+2" stands for the remaining groups.
test('sums up what was done, writing first', () => {
  const steps = [
    step('queryTasks'),
    step('createOrUpdateTask', 'write'),
    step('createOrUpdateTask', 'write'),
    step('habitCheckIn', 'write'),
    step('webSearch'),
    step('getWeather', 'read', 'error'),
  ];
  expect(buildProcessSummary({ steps, durationMs: 8200 }, t)).toBe(
    'Worked for 8s · Saving task ×2, Checking in habit +2',
  );
  // The last step alone is the failed one, so no group is left and the separator goes too.
  expect(buildProcessSummary({ steps: steps.slice(-1), durationMs: 3000 }, t)).toBe('Worked for 3s');
});

// Rounding to whole seconds comes before the split, so 59,500 ms become 60 s and read "1m", never
// "60s". Zero is raised to one second, and minutes don't turn into hours.
test.each([
  [0, '1s'],
  [59_400, '59s'],
  [59_500, '1m'],
  [61_000, '1m 1s'],
  [3_600_000, '60m'],
])('%d ms are %s', (ms, expected) => expect(formatProcessDuration(ms, t)).toBe(expected));

test('a step is named by the first words that there are', () => {
  const named = { ...step('archive_old-notes', 'odd'), label: 'Tidying up' };
  expect(getProcessStepLabel({ ...named, labelKey: 'chat.process.tool.getTask' }, t)).toBe('Opening task');
  // A labelKey without a text falls to the words for the kind, which win over the step's own
  // label.
  expect(getProcessStepLabel({ ...named, kind: 'write', labelKey: 'chat.none' }, t)).toBe(
    'Updating your data',
  );
  expect(getProcessStepLabel(named, t)).toBe('Tidying up');
  expect(getProcessStepLabel(step('archive_old-notes', 'odd'), t)).toBe('archive_old-notes');
  // A live step has only its name, so an unknown one is put into words instead of being shown raw.
  expect(getLiveStepLabel('archive_old-notes', t)).toBe('archive old notes');
});

// The two readings may differ: an empty name becomes "Run tool" above a reply but stays empty
// within one.
test.each([
  ['queryGoals', 'Query data', 'Query data'],
  ['setDailyTarget', 'Query data', 'Query data'],
  ['updateAddress', 'Create item', 'Create item'],
  ['consumeFridgeItem', 'Update fridge item', 'Delete fridge item'],
  ['myCustomTool', 'my custom tool', 'my custom tool'],
  ['', 'Run tool', ''],
])('the tool "%s" reads "%s" above a reply and "%s" in one', (name, above, within) => {
  expect(getToolPresentation(name, t).detail).toBe(above);
  expect(getToolDisplayName(name, t)).toBe(within);
});

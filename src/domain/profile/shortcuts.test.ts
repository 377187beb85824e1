import { normalizeShortcuts, type ProfileShortcutsLayout } from './shortcuts';

const layout = (pinned: string, more: string) =>
  ({ pinned: pinned.split(' ').filter(Boolean), more: more.split(' ').filter(Boolean) }) as const;

const USUAL = layout('health habits fridge routine subscriptions', 'cabinet quillbeam');
const ALL = 'health habits fridge routine subscriptions cabinet quillbeam';

test.each<[string, ProfileShortcutsLayout | null, ProfileShortcutsLayout]>([
  ['nothing stored', null, USUAL],
  ['two empty lists', layout('', ''), USUAL],
  ['a damaged record', { pinned: 'health' } as never, USUAL],
  ['nothing pinned', layout('', ALL), layout('', ALL)],
  ['apps that are new since', layout('fridge', 'cabinet'), USUAL],
  [
    'no room for all new ones, and an app that is gone',
    layout('quillbeam cabinet health', 'terminal'),
    layout('quillbeam habits fridge routine cabinet health', 'subscriptions'),
  ],
  [
    'too many pinned, and one of them twice',
    layout(ALL, 'cabinet'),
    layout('health habits fridge routine subscriptions cabinet', 'quillbeam'),
  ],
])('of %s comes a layout with each app once', (_, stored, expected) => {
  expect(normalizeShortcuts(stored)).toEqual(expected);
});

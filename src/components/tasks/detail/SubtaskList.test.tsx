import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { makeTask } from '@/domain/tasks/taskFixture';
import { i18n } from '@/i18n';
import { SubtaskList, type SubtaskListProps } from './SubtaskList';

jest.mock('expo-router', () => ({ ...jest.requireActual('expo-router'), useIsFocused: () => true }));

const on = { onToggleStatus: jest.fn(), onSaveChecklist: jest.fn(), onAdd: jest.fn() };
const steps = [
  makeTask({ id: 1, title: '10. Paint', parentId: 9 }),
  makeTask({ id: 2, title: '2. Sand', parentId: 9, status: 'COMPLETED' }),
];
const list = (props: Partial<SubtaskListProps> = {}) => (
  <SubtaskList
    subtasks={steps}
    loading={false}
    parentTitle="Table"
    draftKey="steps:9"
    t={i18n.translateIn('en')}
    {...on}
    {...props}
  />
);
const textOf = (title: string) => screen.getByText(title, { includeHiddenElements: true });
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const fields = () => screen.getAllByLabelText('Enter a subtask').filter(({ props }) => props.onChangeText);
const titles = () => fields().map(({ props }) => props.value);

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a tap on the text waits for a second one, a tap on the box does not', async () => {
  await renderInApp(list());
  fireEvent.press(textOf('10. Paint'));
  expect(on.onToggleStatus).not.toHaveBeenCalled();
  pass(300);
  expect(on.onToggleStatus).toHaveBeenLastCalledWith(1, 'PENDING');
  fireEvent.press(screen.getByRole('checkbox', { name: '2. Sand' }));
  expect(on.onToggleStatus).toHaveBeenLastCalledWith(2, 'COMPLETED');

  fireEvent.press(textOf('10. Paint'));
  pass(250);
  fireEvent.press(textOf('10. Paint'));
  pass(1000);
  expect(on.onToggleStatus).toHaveBeenCalledTimes(2);
  expect(titles()).toEqual(['2. Sand', '10. Paint', '']);
});

test('what the editor hands back names the steps with which it was opened, not those that came meanwhile', async () => {
  const { rerender, unmount } = await renderInApp(list({ subtasks: [], loading: true }));
  fireEvent.press(screen.getByText('Add a subtask yourself'));
  rerender(list());
  fireEvent.changeText(fields()[0] ?? screen.root, 'Varnish\nWait');
  expect(titles()).toEqual(['Varnish', 'Wait']);
  fireEvent.press(screen.getByLabelText('Save'));
  const row = { clientId: expect.any(String), done: false, description: '', dueAt: null };
  expect(on.onSaveChecklist.mock.calls).toEqual([
    [
      [
        { title: 'Varnish', ...row },
        { title: 'Wait', ...row },
      ],
      [],
    ],
  ]);
  unmount();
  await renderInApp(list());
  expect(screen.queryByLabelText('Save')).toBeNull();
});

test('steps of a series are changed but never ticked', async () => {
  await renderInApp(list({ toggleEnabled: false, templateMode: true }));
  fireEvent.press(screen.getByRole('checkbox', { name: '10. Paint' }));
  fireEvent.press(textOf('10. Paint'));
  pass(300);
  expect(on.onToggleStatus).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Add a subtask yourself'));
  fireEvent(fields()[0] ?? screen.root, 'focus');
  screen.getByText('Add description');
  expect(screen.queryByText('Set date & time')).toBeNull();
});

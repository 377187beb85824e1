import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { makeTask } from '@/domain/tasks/taskFixture';
import { flushPersisted } from '@/platform/persistStorage';
import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { requestQueue } from '@/sync/requestQueue';
import { FocusTargetPreviewCard } from '.';

const timer = () => useFocusStore.getState();
const letter = makeTask({ id: 4, title: 'The letter' });
const countUp = () =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: 'Count-up timer' })));

beforeEach(() => {
  jest.spyOn(requestQueue, 'enqueue').mockResolvedValue('');
  useFocusStore.setState(useFocusStore.getInitialState(), true);
});
afterAll(flushPersisted);

test.each(['running', 'paused'])(
  'a %s session goes on with its task and becomes the clock',
  async (state) => {
    timer().actions.setCurrentTask(letter);
    await timer().actions.startTimer();
    if (state === 'paused') await timer().actions.pauseTimer();
    const { startedAt } = timer().activeSession ?? {};
    await renderInApp(<FocusTargetPreviewCard />);
    await countUp();
    expect(timer()).toMatchObject({
      timerState: 'running',
      currentMode: 'focus',
      currentTask: { id: 4 },
      activeSession: { startedAt, taskId: 4, plannedDurationSec: 1500 },
    });
    screen.getByText(/^2[45]:\d\d$/);
  },
);

test('a session that has run out is kept with its own task before the next one starts', async () => {
  timer().actions.setCurrentTask(letter);
  await timer().actions.startTimer();
  useFocusStore.setState({ timerState: 'completed' });
  await renderInApp(<FocusTargetPreviewCard />);
  await countUp();
  expect(useFocusHistoryStore.getState().records[0]?.task?.id).toBe(4);
  expect(timer()).toMatchObject({ timerState: 'running', activeSession: { mode: 'countup', taskId: null } });
});

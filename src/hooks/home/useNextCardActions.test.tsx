import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { ActionCard, NextActionCard } from '@/domain/home/actionCard';
import { makeTask } from '@/domain/tasks/taskFixture';
import { completeActionCard, decomposeActionCard, fetchNextActionCard } from '@/services/home/actionCards';
import { useFocusStore } from '@/store/focus/focus';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { useTaskListStore } from '@/store/tasks/taskList';
import { takeIntoDeepFocus, useNextCardActions } from './useNextCardActions';

jest.mock('@/services/home/actionCards', () => ({
  ...jest.requireActual('@/services/home/actionCards'),
  completeActionCard: jest.fn(),
  decomposeActionCard: jest.fn(),
  fetchNextActionCard: jest.fn(),
}));
jest.mock('@/sync/focus/startTaskFocusFromList', () => ({ startTaskFocusFromList: async () => {} }));
jest.mock('@/sync/syncEngine', () => ({ syncIncremental: jest.fn() }));
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useRouter: () => ({}),
  useNavigation: () => ({}),
}));

const cardOf = (cardId: string) =>
  ({
    cardId,
    title: 'Call',
    sourceType: 'TASK',
    sourceId: 7,
    subtasks: [],
    estimatedMinutes: 10,
  }) as unknown as ActionCard;
const next: NextActionCard = { card: cardOf('1'), date: '2026-03-10', deckId: 1, energy: null };
const deck = () => useActionCardFocusStore.getState();
const openIds = () => useTaskListStore.getState().incompleteTasks.map(({ id }) => id);

let actions: ReturnType<typeof useNextCardActions>;
function Screen() {
  actions = useNextCardActions();
  return null;
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(fetchNextActionCard).mockRejectedValue(new Error());
  useTaskListStore.setState({ incompleteTasks: [makeTask({ id: 7 })], completedTasks: [] });
  useActionCardFocusStore.setState({ nextCard: next, doneCardIds: [] });
  await renderInApp(<Screen />);
});

test('two taps on “Done” tick the card and its task once', async () => {
  jest.mocked(completeActionCard).mockResolvedValue({ sourceType: 'TASK', sourceId: 7 });
  const answers = await act(() => Promise.all([actions.handleDone(), actions.handleDone()]));
  expect(answers).toEqual([true, false]);
  expect(completeActionCard).toHaveBeenCalledTimes(1);
  expect([deck().nextCard, deck().doneCardIds, openIds()]).toEqual([null, ['1'], []]);
});

test('a card that the service did not take stays, and its user hears of it', async () => {
  jest.mocked(completeActionCard).mockRejectedValue(new Error());
  expect(await act(() => actions.handleDone())).toBe(false);
  expect([deck().nextCard, openIds()]).toEqual([next, [7]]);
  expect(screen.getByText('Operation failed')).toBeTruthy();
});

test('first steps that come late belong to their own card only', async () => {
  let answer = (_: ActionCard['subtasks']) => {};
  jest.mocked(decomposeActionCard).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const first = takeIntoDeepFocus(next);
  deck().setCurrentCard(cardOf('2'));
  answer([{ id: 8, title: 'Find the number', description: null, status: 'PENDING' }]);
  await first;
  expect(deck().currentCard?.subtasks).toEqual([]);
});

test.each([
  ['idle', 600],
  ['running', 1234],
] as const)(
  'a card taken into focus finds the timer %s, which then shows %i seconds',
  async (timerState, timeLeft) => {
    useFocusStore.setState({ timerState, timeLeft: 1234 });
    await act(() => actions.handleFocus());
    expect(useFocusStore.getState().timeLeft).toBe(timeLeft);
  },
);

import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { RefreshControl } from 'react-native';
import { GoalFormScreen } from '@/components/goals/goals/GoalFormScreen';
import { GoalsScreen } from '@/components/goals/goals/GoalsScreen';
import { GroupedRow } from '@/components/ui/list/GroupedRow';
import { renderInApp } from '@/components/ui/testing';
import { flushPersisted } from '@/platform/persistStorage';
import { apiClient } from '@/services/http/apiClient';
import { requestQueue } from '@/sync/requestQueue';

jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn(), post: jest.fn() } }));
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  Stack: {
    Screen: ({ options }: { options: { headerLeft?: () => ReactNode; headerRight?: () => ReactNode } }) => (
      <>
        {options.headerLeft?.()}
        {options.headerRight?.()}
      </>
    ),
  },
  router: { push: jest.fn() },
  useRouter: () => ({ canGoBack: () => true, back: () => {} }),
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

afterAll(async () => {
  await requestQueue.clearAll();
  await flushPersisted();
});

const told = (data: unknown) => ({ data: { success: true, data } }) as never;
const press = (name: string | RegExp) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });

test('a list that could not be loaded says so, and another try or a pull brings what there is', async () => {
  const get = jest.mocked(apiClient.get).mockRejectedValueOnce(new Error('Network Error'));
  await renderInApp(<GoalsScreen />);
  await screen.findByText('Failed to load goals');
  expect(screen.queryByText('No goals yet')).toBeNull();
  get.mockResolvedValueOnce(told([]));
  await press('Retry');
  await screen.findByText('No goals yet');

  const run = { id: 7, title: 'Run', status: 'ACTIVE', progress: 0, projectCount: 2 };
  const ends = async (...goals: object[]) => {
    get.mockResolvedValueOnce(told(goals));
    await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    return screen.UNSAFE_getAllByType(GroupedRow).map(({ props }) => [props.isFirst, props.isLast]);
  };
  expect(await ends(run, { ...run, id: 6, title: 'Swim' })).toEqual([
    [true, false],
    [false, true],
  ]);
  // What is left when another device has deleted one is rounded at both ends.
  expect(await ends(run)).toEqual([[true, true]]);
  screen.getByText('2 projects');
  await press(/^Run/);
  expect(router.push).toHaveBeenCalledWith('/goal/7');
});

test('a form sends what was typed and chosen, and what was left in it can be discarded', async () => {
  const open = () => renderInApp(<GoalFormScreen />);
  const title = () => screen.getByPlaceholderText('What do you want to achieve?');
  const first = await open();
  fireEvent.changeText(title(), 'Run');
  await press('Back');
  first.unmount();
  const second = await open();
  expect(title().props.value).toBe('Run');
  await press('Discard');
  expect(title().props.value).toBe('');
  await press('Save');
  expect(apiClient.post).not.toHaveBeenCalled();

  fireEvent.changeText(title(), 'Swim');
  await press(/^Category/);
  await act(async () => fireEvent.press(screen.getByRole('menuitem', { name: 'Health' })));
  await press(/^Target Date/);
  await press('Confirm');
  jest.mocked(apiClient.post).mockImplementation(async (_, goal) => told({ ...(goal as object), id: 8 }));
  await press('Save');
  const targetDate = expect.any(String);
  expect(apiClient.post).toHaveBeenCalledWith(
    '/api/goals',
    expect.objectContaining({ title: 'Swim', category: 'health', targetDate }),
    expect.anything(),
  );
  second.unmount();
});

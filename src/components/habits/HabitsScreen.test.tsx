import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreensButtons } from '@/components/ui/header';
import { renderInApp } from '@/components/ui/testing';
import { makeHabit } from '@/domain/habits/habitFixture';
import { habitApi } from '@/services/habits/habitApi';
import { unarchiveHabit } from '@/sync/habits';
import { HabitsScreen } from './HabitsScreen';

jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useRoute: () => ({ key: 'habits' }),
  useRouter: () => ({}),
  useNavigation: () => ({ isFocused: () => true, addListener: () => () => {} }),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

test('a habit that is restored after the heat maps were opened has its whole year there', async () => {
  const run = makeHabit({ id: 7, title: 'Run', sortOrder: 2 });
  const swim = makeHabit({ id: 8, title: 'Swim', sortOrder: 1, recentDays: { '2026-05-10': 0 } });
  jest.spyOn(habitApi, 'list').mockResolvedValue([run]);
  jest.spyOn(habitApi, 'listArchived').mockResolvedValue([swim]);
  jest.spyOn(habitApi, 'unarchive').mockResolvedValue(swim);
  const heatmaps = jest.spyOn(habitApi, 'heatmaps').mockResolvedValue({ 7: { '2026-04-01': 1 } });
  await renderInApp(
    <>
      <ScreensButtons />
      <HabitsScreen />
    </>,
  );
  await act(async () => fireEvent.press(screen.getByTestId('habits-view')));
  screen.getByLabelText('1 day checked in');
  heatmaps.mockResolvedValue({ 7: { '2026-04-01': 1 }, 8: { '2026-04-01': 1, '2026-04-02': 1 } });
  await act(() => unarchiveHabit(8));
  screen.getByLabelText('2 days checked in');
});

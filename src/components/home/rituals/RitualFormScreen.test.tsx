import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { Ritual } from '@/domain/home/ritual';
import { flushPersisted } from '@/platform/persistStorage';
import { ritualsService } from '@/services/home/rituals';
import { rituals } from '@/sync/home/rituals';
import { RitualFormScreen } from './RitualFormScreen';

jest.mock('@/services/home/rituals');
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  Stack: { Screen: () => null },
  useRouter: () => ({ canGoBack: () => true, back: () => {} }),
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

afterAll(flushPersisted);

test('what was written of a ritual is found again when it could not be saved', async () => {
  const ritual = { title: 'Review', instruction: 'List', times: ['22:30'], weekdays: [], enabled: true };
  await rituals.takeIn([{ ...ritual, id: 7 } as unknown as Ritual]);
  jest.mocked(ritualsService.update).mockRejectedValue(new Error());
  const { unmount } = await renderInApp(<RitualFormScreen id={7} />);
  fireEvent.changeText(screen.getByDisplayValue('Review'), 'Evening review');
  await act(async () => void fireEvent.press(screen.getByText('Save')));
  expect(ritualsService.update).toHaveBeenCalledTimes(1);
  unmount();
  await renderInApp(<RitualFormScreen id={7} />);
  expect(screen.getByDisplayValue('Evening review')).toBeTruthy();
});

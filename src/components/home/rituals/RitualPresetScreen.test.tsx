import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { flushPersisted } from '@/platform/persistStorage';
import { checkinConfigService } from '@/services/home/rituals';
import { getProfile, updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { useRitualsStore } from '@/store/home/rituals';
import { useFormDrafts } from '@/store/shell/formDrafts';
import { RitualPresetScreen } from './RitualPresetScreen';

jest.mock('@/services/userService');
jest.mock('@/services/home/rituals', () => ({
  checkinConfigService: { get: jest.fn(), update: jest.fn() },
  ritualsService: {},
}));
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  Stack: { Screen: () => null },
  useRouter: () => ({ canGoBack: () => true, back: () => {} }),
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

const ann = { id: 1, nickname: 'Ann' } as AppUser;
const field = () => screen.getByLabelText('Custom instructions');
const save = () => act(async () => void fireEvent.press(screen.getByText('Save')));

beforeEach(() => {
  jest.clearAllMocks();
  useAuthStore.setState({ user: ann });
  useFormDrafts.setState({ drafts: {} });
});
afterAll(flushPersisted);

test('instructions that could not be loaded are not wiped by Save', async () => {
  jest.mocked(getProfile).mockRejectedValue(new Error());
  await renderInApp(<RitualPresetScreen preset="daily_report" />);
  await save();
  expect(updateUserProfile).not.toHaveBeenCalled();
});

test('instructions that come late fill the form, and are emptied only by the user', async () => {
  jest.mocked(getProfile).mockResolvedValue({ ...ann, dailyReportInstruction: 'Short' });
  await renderInApp(<RitualPresetScreen preset="daily_report" />);
  await act(async () => {});
  expect(field().props.value).toBe('Short');
  fireEvent.changeText(field(), '  ');
  await save();
  expect(updateUserProfile).toHaveBeenCalledWith({ dailyReportInstruction: null });
});

test('of late greetings, those fields are filled that were not touched, and only touched ones are sent', async () => {
  let answer = (_: object) => {};
  jest.mocked(getProfile).mockRejectedValue(new Error());
  jest
    .mocked(checkinConfigService.get)
    .mockReturnValue(new Promise((resolve) => (answer = resolve as never)));
  jest.mocked(checkinConfigService.update).mockResolvedValue({} as never);
  await renderInApp(<RitualPresetScreen preset="checkin" />);
  await act(async () => {});
  fireEvent.press(screen.getByText('Minimal'));
  await act(async () => answer({ enabled: true, hours: [9, 21], style: 'warm', instruction: 'No work' }));
  expect([field().props.value, screen.queryByText('09:00') !== null]).toEqual(['No work', true]);
  await save();
  expect(checkinConfigService.update).toHaveBeenCalledWith({ style: 'minimal' });
});

test('an hour that another device has added while the form was open stays', async () => {
  const config = (hours: number[]) => ({ enabled: true, hours, style: 'warm', instruction: null }) as const;
  useRitualsStore.setState({ checkinConfig: config([9, 21]) });
  jest.mocked(checkinConfigService.get).mockResolvedValue(config([9, 12, 21]));
  await renderInApp(<RitualPresetScreen preset="checkin" />);
  fireEvent.press(screen.getByLabelText('21:00, Delete'));
  await save();
  expect(checkinConfigService.update).toHaveBeenCalledWith({ hours: [9, 12] });
});

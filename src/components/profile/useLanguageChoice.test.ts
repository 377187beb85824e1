import { act, renderHook } from '@testing-library/react-native';
import { useLanguageChoice } from './useLanguageChoice';

const mockSetLanguage = jest.fn();
const mockToast = { showSuccess: jest.fn(), showError: jest.fn() };
const mockBack = jest.fn();
const mockNavigation = { isFocused: jest.fn(() => true) };
jest.mock('expo-router', () => ({
  router: { canGoBack: () => true, back: () => mockBack() },
  useNavigation: () => mockNavigation,
}));
jest.mock('@/components/ui/toast', () => ({ useToast: () => mockToast }));
let mockLanguage = 'en';
jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ appLanguage: mockLanguage, setLanguage: mockSetLanguage }),
}));

const inAccount = 'Your language preference has been saved to your account';

beforeEach(() => {
  mockLanguage = 'en';
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([
  ['synced', [['Language Settings Saved', inAccount]], [], true],
  ['skipped', [['Language Settings Saved', undefined]], [], true],
  ['waiting', [['Language Settings Saved', undefined]], [], true],
  ['failed', [], [['Save Failed', expect.any(String)]], false],
  [false, [], [], false],
] as const)('a choice that was %s is told as it is', async (result, successes, errors, leaves) => {
  mockSetLanguage.mockResolvedValue(result);
  const { result: choice } = renderHook(useLanguageChoice);
  expect(choice.current.canSave).toBe(false);
  act(() => choice.current.pick('de'));
  await act(() => choice.current.save());
  expect(mockSetLanguage).toHaveBeenCalledWith('de');
  expect(mockToast.showSuccess.mock.calls).toEqual(successes);
  expect(mockToast.showError.mock.calls).toEqual(errors);
  jest.advanceTimersByTime(500);
  expect(mockBack).toHaveBeenCalledTimes(leaves ? 1 : 0);
});

test('a save that failed can be tried again, and a screen that was left stays left', async () => {
  mockSetLanguage.mockResolvedValueOnce('failed').mockResolvedValueOnce('synced');
  const { result: choice } = renderHook(useLanguageChoice);
  act(() => choice.current.pick('de'));
  await act(() => choice.current.save());
  act(() => choice.current.pick('en'));
  expect(choice.current.canSave).toBe(true);
  await act(() => choice.current.save());
  expect(choice.current.canSave).toBe(false);
  mockNavigation.isFocused.mockReturnValueOnce(false);
  jest.advanceTimersByTime(500);
  expect(mockBack).not.toHaveBeenCalled();
});

test('what another device has set takes the place of what was picked here and not saved', () => {
  const { result: choice, rerender } = renderHook(useLanguageChoice);
  act(() => choice.current.pick('fr'));
  mockLanguage = 'it';
  rerender({});
  expect([choice.current.picked, choice.current.canSave]).toEqual(['it', false]);
});

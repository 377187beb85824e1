/*
 * Walks the picker through one visit: open, try a voice, then confirm or close. Both ends are
 * checked in one go, through what the owner is told and through the voice that the settings then
 * yield.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSettingsStore } from '@/store/shell/settings';
import { useVoicePicker } from './useVoicePicker';

jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key, locale: 'en' }),
}));
jest.mock('@/hooks/companion/useCompanionName', () => ({ useCompanionName: () => 'Mia' }));
// An empty list is still a catalog, so opening the picker fetches nothing.
jest.mock('@/services/voice/ttsVoices', () => ({
  getCachedTtsVoices: () => ({ voices: [] }),
  fetchTtsVoices: jest.fn(),
}));

const clara = { id: 'en_clara', name: 'Clara', gender: 'female', access: 'free' } as never;

test.each([
  ['confirmed', 'en_clara'],
  ['given up', 'en_old'],
])('a voice that was tried and then %s leaves the assistant with %s', (how, kept) => {
  // Nothing sends the settings here.
  jest.spyOn(console, 'error').mockReturnValue();
  useSettingsStore.getState().updateLocalSetting('ttsVoice', 'en_old');
  const onClosed = jest.fn();
  const { result } = renderHook(() => useVoicePicker({ owner: 'test', onPreview: jest.fn(), onClosed }));
  act(() => result.current.open());
  act(() => result.current.sheet.onPreview(clara));
  // Each step has an `act` of its own, because `onConfirm` and `onClose` see the tried voice only
  // after a new render.
  act(() => (how === 'confirmed' ? result.current.sheet.onConfirm() : result.current.sheet.onClose()));
  expect([onClosed.mock.calls, result.current.voice]).toEqual([[[kept]], kept]);
});

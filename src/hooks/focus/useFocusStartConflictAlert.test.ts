import { act, renderHook } from '@testing-library/react-native';
import { showAlert } from '@/components/ui/dialogs';
import { useFocusStore } from '@/store/focus/focus';
import { useFocusStartConflictAlert } from './useFocusStartConflictAlert';

jest.mock('@/components/ui/dialogs', () => ({ showAlert: jest.fn() }));
jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));

test('a start that met another session is told once, when a focus screen is seen', () => {
  const { rerender } = renderHook(useFocusStartConflictAlert, { initialProps: false });
  act(() => useFocusStore.getState().actions.reportActiveSessionConflict());
  expect(showAlert).not.toHaveBeenCalled();
  rerender(true);
  rerender(false);
  rerender(true);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

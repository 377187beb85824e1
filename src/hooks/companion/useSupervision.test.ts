import { act, renderHook } from '@testing-library/react-native';
import { supervisionConfigService } from '@/services/home/supervision';
import { useSupervision } from './useSupervision';

jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));
const mockToast = { showSuccess: jest.fn(), showError: jest.fn() };
jest.mock('@/components/ui/toast', () => ({ useToast: () => mockToast }));

test('a change that the service refuses is put back and told, and the next one goes out', async () => {
  const before = { enabled: false, intervalMinutes: 180 };
  jest.spyOn(supervisionConfigService, 'get').mockResolvedValue(before);
  const send = jest.spyOn(supervisionConfigService, 'update').mockRejectedValueOnce(new Error('No'));
  const { result } = renderHook(useSupervision);
  await act(async () => {});
  const enable = () => act(() => result.current.change({ enabled: true }, 'supervision.toast_enabled'));
  await enable();
  expect(result.current.config).toEqual(before);
  expect(mockToast.showSuccess).not.toHaveBeenCalled();
  expect(mockToast.showError).toHaveBeenCalledTimes(1);
  send.mockResolvedValueOnce({ ...before, enabled: true });
  await enable();
  expect(result.current.config?.enabled).toBe(true);
});

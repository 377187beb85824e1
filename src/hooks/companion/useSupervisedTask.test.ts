import { act, renderHook } from '@testing-library/react-native';
import { supervisionConfigService } from '@/services/home/supervision';
import { adoptServiceId } from '@/sync/tasks/serviceIds';
import { useSupervisedTask } from './useSupervisedTask';

jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));
const mockToast = { showSuccess: jest.fn(), showError: jest.fn() };
jest.mock('@/components/ui/toast', () => ({ useToast: () => mockToast }));

test('a task made offline is watched over under the service’s id, and not before it has one', async () => {
  jest.spyOn(supervisionConfigService, 'getCurrent').mockResolvedValue(null);
  const send = jest.spyOn(supervisionConfigService, 'switchTask').mockResolvedValue(null);
  const { result } = renderHook(useSupervisedTask);
  const watchOver = (id: number) => act(() => result.current.watchOver(id));
  expect(await watchOver(-5)).toBe(false);
  expect(mockToast.showError).toHaveBeenCalledTimes(1);
  adoptServiceId(-5, 31);
  expect(await watchOver(-5)).toBe(true);
  expect(send.mock.calls).toEqual([[31]]);
});

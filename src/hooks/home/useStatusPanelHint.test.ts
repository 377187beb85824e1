import { act, renderHook } from '@testing-library/react-native';
import { useStatusPanelHintStore } from '@/store/home/statusPanelHint';
import { useStatusPanelHint } from './useStatusPanelHint';

let mockReadBack = () => {};
jest.mock('@/sync/readBack', () => ({
  whenReadBack: () => new Promise<void>((resolve) => (mockReadBack = resolve)),
}));

test('the time until the first reminder begins with the first start, not with each one', async () => {
  const baseline = () => useStatusPanelHintStore.getState().baselineAt;
  renderHook(useStatusPanelHint);
  expect(baseline()).toBeNull();
  act(() => useStatusPanelHintStore.setState({ baselineAt: 5 }));
  await act(async () => mockReadBack());
  expect(baseline()).toBe(5);
});

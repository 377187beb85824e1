import { act, renderHook } from '@testing-library/react-native';
import { appStorage } from '@/platform/storage';
import { useFeatureTipState } from './useFeatureTipState';

const key = 'feature_tip_state_task_form';

async function openForm() {
  const { result } = renderHook(() => useFeatureTipState('task_form'));
  expect(result.current.loaded).toBe(false);
  await act(async () => {});
  return result;
}

test('tips stand open until they are closed, and the next form remembers', async () => {
  const first = await openForm();
  expect(first.current).toMatchObject({ expanded: true, loaded: true });
  act(() => first.current.collapse());
  expect(first.current.expanded).toBe(false);

  const second = await openForm();
  expect(second.current).toMatchObject({ expanded: false, loaded: true });
  act(() => second.current.toggle());
  expect(await appStorage.getItem(key)).toBe('expanded');
});

test('a form shows no tip when the stored choice cannot be read', async () => {
  jest.spyOn(appStorage, 'getItem').mockRejectedValueOnce(new Error('full'));
  const form = await openForm();
  expect(form.current.loaded).toBe(false);
});

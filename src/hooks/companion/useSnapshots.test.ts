import { act, renderHook } from '@testing-library/react-native';
import { aiNotebookSnapshotService, type SnapshotPage } from '@/services/companion/notebookService';
import { useSnapshots } from './useSnapshots';

const page = (ids: number[], nextCursor: string | null): SnapshotPage => ({
  items: ids.map((id) => ({ id, weekStart: '', content: '' })),
  nextCursor,
});

test('older weeks follow the shown ones once, also after a page that did not come', async () => {
  const ask = jest.spyOn(aiNotebookSnapshotService, 'list').mockResolvedValueOnce(page([3, 2], 'two'));
  const { result } = renderHook(useSnapshots);
  await act(async () => {});
  const scroll = () =>
    act(async () => {
      void result.current.loadMore();
      void result.current.loadMore();
    });
  ask.mockRejectedValueOnce(new Error('Offline'));
  await scroll();
  ask.mockResolvedValueOnce(page([1], null));
  await scroll();
  await scroll();
  expect(result.current.items.map(({ id }) => id)).toEqual([3, 2, 1]);
  expect(ask.mock.calls).toEqual([[], ['two'], ['two']]);
});

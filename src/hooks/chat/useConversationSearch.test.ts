import { act, renderHook } from '@testing-library/react-native';
import { apiClient } from '@/services/http/apiClient';
import { discardConversation } from '@/store/chat/discardConversation';
import { useConversationSearch } from './useConversationSearch';

test('only the answer to the last words counts, and what is deleted goes from it', async () => {
  jest.useFakeTimers();
  const answers: ((...ids: string[]) => Promise<void>)[] = [];
  jest.spyOn(apiClient, 'get').mockImplementation(
    () =>
      new Promise((resolve) => {
        const answer = (ids: string[]) => {
          const results = ids.map((id) => ({ conversation: { id } }));
          resolve({ data: { success: true, results, titleMatches: ids.map((id) => ({ id })) } } as never);
        };
        answers.push((...ids) => act(async () => answer(ids)));
      }),
  );
  const { result, rerender } = renderHook((text: string) => useConversationSearch(text, true), {
    initialProps: 'gar',
  });
  const pause = () => act(() => jest.advanceTimersByTimeAsync(300));
  const found = () => [
    ...result.current.messageHits.map(({ conversation }) => conversation.id),
    ...result.current.titleMatches.map(({ id }) => id),
  ];
  await pause();
  rerender('garden');
  await pause();
  await answers[1]?.('roses', 'trees');
  await answers[0]?.('garage');
  expect(found()).toEqual(['roses', 'trees', 'roses', 'trees']);
  act(() => discardConversation('trees'));
  expect(found()).toEqual(['roses', 'roses']);
});

import { act, renderHook } from '@testing-library/react-native';
import type { Notebook } from '@/domain/companion/knowledge';
import { generateNotebook, getNotebook } from '@/services/companion/notebookService';
import { saveNotebook } from '@/store/companion/notebook';
import { useNotebook } from './useNotebook';

jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));
jest.mock('@/components/ui/toast', () => ({ useToast: () => ({ showSuccess: () => {} }) }));
jest.mock('@/services/companion/notebookService', () => ({
  getNotebook: jest.fn(),
  generateNotebook: jest.fn(),
}));

const notebook = (content: string): Notebook => ({ content, createdAt: '', lastAiUpdateAt: null });

test('offline the held notebook shows; one written anew stays, though an older one arrives later', async () => {
  const ask = jest.mocked(getNotebook).mockRejectedValueOnce(new Error('Offline'));
  const write = jest.mocked(generateNotebook).mockResolvedValue(notebook('New'));
  saveNotebook(notebook('Old'));
  const { result } = renderHook(useNotebook);
  await act(async () => {});
  expect([result.current.load.state, result.current.notebook?.content]).toEqual(['ready', 'Old']);

  let answer = (_notebook: Notebook) => {};
  ask.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  act(() => void result.current.load.fetch());
  await act(() => result.current.write());
  expect(write).toHaveBeenCalledWith(true);
  await act(async () => answer(notebook('Old')));
  expect(result.current.notebook?.content).toBe('New');
});

test('a newer notebook takes the place of the held one, also when that was read from the disk meanwhile', async () => {
  let answer = (_notebook: Notebook) => {};
  jest.mocked(getNotebook).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const { result } = renderHook(useNotebook);
  act(() => saveNotebook(notebook('Held')));
  await act(async () => answer(notebook('Newer')));
  expect(result.current.notebook?.content).toBe('Newer');
});

import { act, renderHook } from '@testing-library/react-native';
import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { cacheSpeech, speakCached } from '@/services/voice/cachedSpeech';
import { useVoiceChatStore } from '@/store/voice/voiceChat';
import { useSpokenSubtasks } from './useSpokenSubtasks';

jest.mock('@/services/voice/cachedSpeech');
jest.mock('@/services/voice/speech', () => ({ stopSpeaking: jest.fn() }));

const [first, second, done] = [
  makeTask({ id: 1, title: 'Outline', description: 'In ten lines' }),
  makeTask({ id: 2, title: 'Draft' }),
  makeTask({ id: 3, title: 'Read', status: 'COMPLETED' }),
] as [Task, Task, Task];
const allSubtasks = [first, second, done];

const said = () => jest.mocked(speakCached).mock.calls.flat();
const othersSpeak = (isSpeaking: boolean) => act(() => useVoiceChatStore.getState().setSpeaking(isSpeaking));

beforeEach(() => jest.clearAllMocks());

test('each step is read when it comes up while the timer runs, after whoever is speaking', () => {
  const { result, rerender } = renderHook(useSpokenSubtasks, {
    initialProps: { isRunning: false, isActing: true, allSubtasks },
  });
  const show = (subtask: Task) => act(() => result.current.onDisplaySubtaskChange(subtask));
  const run = (isRunning: boolean, isActing = true) => rerender({ isRunning, isActing, allSubtasks });
  show(first);
  run(true, false);
  expect([said(), jest.mocked(cacheSpeech).mock.calls]).toEqual([[], []]);
  run(true);
  expect(jest.mocked(cacheSpeech).mock.calls.flat()).toEqual(['Outline。In ten lines', 'Draft']);
  run(false);
  run(true);
  expect(said()).toEqual(['Outline。In ten lines']);

  othersSpeak(true);
  show(second);
  run(false);
  othersSpeak(false);
  expect(said()).toHaveLength(1);
  othersSpeak(true);
  run(true);
  othersSpeak(false);
  show(first);
  expect(said().slice(1)).toEqual(['Draft', 'Outline。In ten lines']);
});

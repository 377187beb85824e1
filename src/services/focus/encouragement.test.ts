/*
 * Checks the words of encouragement with the requests, the task list and the speech faked, while
 * the coach's module runs for real. So the tests see the body that is posted, and what is left to
 * say when posting fails.
 */
import { makeTask } from '@/domain/tasks/taskFixture';
import { apiClient } from '@/services/http/apiClient';
import { getTasks } from '@/services/tasks/taskApi';
import { getFocusPepTalk, getStuckHelp } from './encouragement';

jest.mock('@/services/http/apiClient', () => ({ apiClient: { post: jest.fn() } }));
jest.mock('@/services/tasks/taskApi');
// The address is the spoken text behind a slash, which lets a test see which text was given to the
// speech.
jest.mock('@/services/voice/speech', () => ({ synthesizeSpeech: async (text: string) => `/${text}` }));

const post = jest.mocked(apiClient.post);
/**
 * The fields are there twice, beside the inner `data` and within it.
 */
const answer = (payload: object) => ({ data: { success: true, data: payload, ...payload } }) as never;
/**
 * Gives back the key instead of a translation, so that expectations can name keys; only the
 * language code gets a real value.
 */
const speak = (language: string) => (key: string) => (key === 'app.language_code' ? language : key);
const task = makeTask({ title: 'Taxes', _count: { subTasks: 4, completedSubTasks: 2 } });

beforeEach(() => {
  // A reset also drops answers that were queued for one call but not used, which would otherwise
  // reach the next test.
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
});

test('the coach hears of a task’s steps, or at least how many there are', async () => {
  post.mockResolvedValue(answer({ pep_talk: 'Go!', audioUrl: '/go' }));
  // One step of four is done here, while the task's own count says two, so the numbers sent reveal
  // which source was used.
  const steps = ['COMPLETED', 'PENDING', 'PENDING', 'PENDING'] as const;
  const tasks = steps.map((status, at) => makeTask({ id: 10 + at, status }));
  jest.mocked(getTasks).mockResolvedValueOnce({ tasks } as never);
  // The second time the steps can't be fetched, which leaves the task's own 2 of 4 and no list.
  jest.mocked(getTasks).mockRejectedValueOnce(new Error('offline'));
  const ask = () => getFocusPepTalk({ task, detail: null, t: speak('en') as never, speakPepTalk: true });
  expect(await ask()).toEqual({ text: 'Go!', audioUrl: '/go' });
  await ask();
  const sent = post.mock.calls.map(([, body]) => (body as { subtaskInfo: object }).subtaskInfo);
  expect(sent).toEqual([
    {
      totalSubtasks: 4,
      completedSubtasks: 1,
      subtasks: tasks.map(({ title, status }) => ({ title, status })),
    },
    { totalSubtasks: 4, completedSubtasks: 2 },
  ]);
});

// Chinese keeps the coach's own fallback, English gets the translated one, and without a task the
// coach isn't asked at all.
test.each([
  ['en', task, 'focus.pep_talk_fallback', 'focus.get_stuck_fallback'],
  ['zh', task, expect.stringMatching('专注'), expect.stringMatching('休息')],
  ['en', null, 'focus.countup_pep_talk_fallback', 'focus.countup_stuck_fallback'],
])(
  'without the coach somebody who speaks %s still reads and hears good words',
  async (language, focused, pepTalk, help) => {
    jest.mocked(getTasks).mockResolvedValue({ tasks: [] } as never);
    post.mockRejectedValue(new Error('offline'));
    const t = speak(language) as never;
    const said = await getFocusPepTalk({ task: focused, detail: null, t, speakPepTalk: true });
    // The sound must belong to the text that is shown, not to the one that was replaced.
    expect(said).toEqual({ text: pepTalk, audioUrl: `/${said.text}` });
    expect(await getStuckHelp(focused, t)).toEqual(help);
    if (!focused) expect(post).not.toHaveBeenCalled();
  },
);

import { i18n } from '@/i18n';
import { type ChatRouteParams, chatHandOff } from './chatHandOffs';
import type { FocusCompletionPayload } from './screenTypes';

const handOff = (params: ChatRouteParams, payload?: Partial<FocusCompletionPayload>) =>
  chatHandOff(params, payload as FocusCompletionPayload, i18n.t);

test('the report of a focus session tells of its steps, by the payload or by what the address carries', () => {
  const steps = [
    { title: 'Weed', status: 'PENDING' },
    { title: 'Sow', status: 'COMPLETED' },
  ];
  const lines = [
    '@Garden',
    '',
    'I just focused for 26 minutes.',
    'Task progress: 1/3 subtasks completed.',
    '',
    'All subtasks status:',
    '⬜ Weed',
    '✅ Sow',
    '',
    'My insights and reflections: Went well',
  ];
  const options = {
    taskMentions: [{ id: 7, title: 'Garden' }],
    focusCompletionContext: {
      focusType: 'task',
      taskId: 7,
      taskTitle: 'Garden',
      focusDurationSeconds: 1530,
      completedSubtasks: 1,
      totalSubtasks: 3,
    },
  };
  const payload = {
    taskTitle: 'Garden',
    userSummary: 'Went well',
    focusDurationInSeconds: 1530,
    taskId: 7,
    subtaskProgress: { total: 3, completed: 1 },
    subtasks: steps,
  };
  const carried = {
    taskTitle: 'Garden',
    userSummary: 'Went well',
    focusDuration: '1530',
    taskId: '7',
    completedSubtasks: '1',
    totalSubtasks: '3',
    subtasksList: JSON.stringify(steps),
  };
  const action = 'showFocusCompletion';
  expect(handOff({ action }, payload)).toMatchObject({ type: 'send', text: lines.join('\n'), options });
  expect(handOff({ action, ...carried })).toMatchObject({ type: 'send', text: lines.join('\n'), options });

  jest.spyOn(console, 'warn').mockImplementation();
  const untold = { ...carried, subtasksList: '[{', focusDuration: '29', completedSubtasks: '0' };
  expect(
    handOff({ action, ...untold })
      ?.text.split('\n')
      .slice(2),
  ).toEqual([
    'I just focused for 0 minutes.',
    'Task progress: 0/3 subtasks completed.',
    'My insights and reflections: Went well',
  ]);
});

test('a habit is told of without a task, and no summary makes no report', () => {
  const action = 'showFocusCompletion';
  const habit = { focusType: 'habit', habitTitle: 'Piano', taskTitle: 'x', focusDuration: '89' };
  expect(handOff({ action, ...habit, userSummary: 'Scales' })).toMatchObject({
    text: 'I just completed a 1-minute focus session for my habit "Piano".\nMy insights and reflections: Scales',
    options: {
      focusCompletionContext: {
        focusType: 'habit',
        habitTitle: 'Piano',
        taskTitle: 'Piano',
        focusDurationSeconds: 89,
      },
    },
  });
  expect(handOff({ action, ...habit })).toBeUndefined();
});

test('a text goes out as it is, and mentions a task only by its number and title', () => {
  const prefilledMessage = 'I am stuck ';
  expect(handOff({ prefilledMessage, taskId: '42', taskTitle: 'Tax' })).toMatchObject({
    type: 'send',
    text: prefilledMessage,
    options: { taskMentions: [{ id: 42, title: 'Tax' }] },
  });
  for (const [taskId, taskTitle] of [['0', 'Tax'], ['x', 'Tax'], ['42']]) {
    expect(handOff({ prefilledMessage, taskId, taskTitle })).not.toHaveProperty('options');
  }
});

test('praise and the question about a session are shown, not sent', () => {
  expect(handOff({ action: 'showPraise', praiseText: 'Well done' })).toMatchObject({
    type: 'show',
    text: 'Well done',
  });
  expect(handOff({ action: 'summarizeFocus', sessionId: '5', taskTitle: 'Tax' })).toMatchObject({
    type: 'show',
    metadata: { nextMessageAction: 'submitSummary', sessionId: 5, taskTitle: 'Tax' },
  });
  expect(handOff({ action: 'showPraise' })).toBeUndefined();
  expect(handOff({ action: 'summarizeFocus', taskTitle: 'Tax' })).toBeUndefined();
});

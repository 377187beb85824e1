import { refuse } from '../../../core/endpoint';
import type { Ability, Answer } from '../assistantTypes';

/** What may happen in a turn beside its text. */
export const turnScenes: Record<string, Ability> = {
  /** Names what arrived, so that nobody has to look into the network. */
  echo: ({ text, request, language, conversationId }) => {
    const { taskMentions, quotedMessage, images, linkedTaskContext, batchMessages, ...rest } = request;
    const arrived = {
      mentions: taskMentions?.map(({ title }) => title).join(', '),
      quote: quotedMessage?.text,
      images: images?.length,
      task: linkedTaskContext?.title,
      messages: batchMessages?.length,
      mode: rest.chatMode,
      model: rest.model,
      voice: rest.voiceMode,
      'web search': rest.webSearch ? 'on' : 'off',
      language,
      conversation: conversationId,
      text: text.split('\n').slice(1).join(' '),
    };
    const lines = Object.entries(arrived).flatMap(([name, value]) => (value ? [`- ${name}: ${value}`] : []));
    return { text: lines.join('\n') };
  },
  tools: () => ({
    text: 'Saved, after a second try. The weather didn’t answer.',
    tools: [
      { name: 'queryTasks', kind: 'read', ms: 900 },
      { name: 'createOrUpdateTask', kind: 'write', ms: 600, hasFailed: true },
      { name: 'createOrUpdateTask', kind: 'write', ms: 700 },
      { name: 'getWeather', kind: 'read', ms: 800, hasFailed: true },
      { name: 'polishTheMoon', kind: 'read', ms: 500 },
    ],
  }),
  'several messages': () => ({
    earlier: [{ text: 'First I had a look at your list.' }, { text: '', action: CHANGED }],
    text: 'And that was all.',
  }),
  'server voice': () => ({
    text: 'I read this to you myself. Every second sentence is yours. That was all!',
  }),
  'action without text': () => ({ text: '', action: CHANGED }),
  reaction: () => ({ text: 'That made my day!', reaction: '🎉' }),
  celebration: () => ({ text: 'You did it!', metadata: { celebration: { kind: 'confetti' } } }),
  /** Answers like any other turn: their connection fails, see `faultyLine` and `faultyReply`. */
  ...Object.fromEntries(
    [
      'refuse start',
      'late start',
      'duplicate',
      'drop',
      'drop at once',
      'hang',
      'plain refusal',
      'plain emptiness',
    ].map((name) => [
      name,
      () => ({ text: `This reply was to “${name}”, and here it is all the same, whole and only once.` }),
    ]),
  ),
  /** Fails at the first try, and answers when it is sent again. */
  fail: ({ tries }) => {
    if (tries === 1) throw refuse(503, 'The assistant is resting');
    return { text: 'Here I am again. Thank you for trying once more!' };
  },
  'fail always': () => {
    throw refuse(503, 'The assistant is resting');
  },
};

const CHANGED: Answer['action'] = { type: 'TASKS_QUERIED', payload: {} };

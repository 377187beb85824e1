/*
 * Feeds a fixed list of invented messages to the real ChatMessage, so the bubbles here are the
 * ones a chat draws. The helpers user and reply set the side a message stands on and merge in any
 * further props; BubbleSamples adds the props that ChatMessage needs besides. The handlers for
 * quick replies and retries do nothing, so those controls can be seen and pressed without a
 * conversation behind them.
 */
import { View } from 'react-native';
import { ChatMessage } from '@/components/chat/message/ChatMessage';
import type { ChatMessageProps } from '@/components/chat/message/types';
import { getChatBackground, useThemeContext } from '@/components/ui/theme';
import { config } from '@/platform/config';
import { SampleGroup } from '../Sample';

/** A chat in which every kind of bubble comes up once. */
export function BubbleSamples() {
  // The bubbles lie on the chat's background, not the page's, so their contrast can be judged as
  // in a chat.
  const { colors, currentTheme } = useThemeContext();
  // The message is spread after the defaults, so it can replace them. The reply with liveProcess
  // uses this: at place 10 it would get the id sample-10, but its explicit messageId of undefined
  // takes the id away. Leaving the field out of that message would bring the id back.
  return (
    <SampleGroup title="Chat bubbles" from="components/chat/message/ChatMessage">
      <View style={{ backgroundColor: getChatBackground(currentTheme === 'dark', colors.background) }}>
        {MESSAGES.map((message, place) => (
          <ChatMessage
            // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list
            key={place}
            timestamp=""
            messageId={`sample-${place}`}
            onQuickReply={() => {}}
            onRetryMessage={() => {}}
            {...message}
          />
        ))}
      </View>
    </SampleGroup>
  );
}

/**
 * Only the text and the side are required; timestamp, id and handlers may be missing because
 * BubbleSamples supplies them.
 */
type Sample = Pick<ChatMessageProps, 'content' | 'isUser'> & Partial<ChatMessageProps>;

/**
 * The extra props come last, so they would win even over content and isUser.
 */
const user = (content: string, more?: Partial<ChatMessageProps>): Sample => ({
  content,
  isUser: true,
  ...more,
});
const reply = (content: string, more?: Partial<ChatMessageProps>): Sample => ({
  content,
  isUser: false,
  ...more,
});

/**
 * Built once, when the module loads, from the configured pictures address. The message with two
 * pictures holds this same object twice, so both entries have the same url.
 */
const PICTURE = { url: `${config.picturesUrl}/system/logo_bw.png`, width: 400, height: 300 };

/**
 * The list never changes order at run time, which is why its index can serve as key. Bracketed
 * marks such as [tool:read] or [quick-replies] are part of the content string and reach
 * ChatMessage unparsed, so their line breaks matter. The long message is generated: indexes 0 to
 * 15 become lines numbered 1 to 16. The stacked blocks take their index as id, giving "0", "1" and
 * "2".
 */
const MESSAGES: Sample[] = [
  user('Hi!'),
  reply('Hello! What is on your mind?'),
  user('I did it. The letter is written and on its way.', {
    metadata: { aiReaction: { emoji: '🎉', createdAt: '' } },
  }),
  reply('**Well done.** That was the heavy one.', {
    metadata: { quotedMessage: { messageId: '1', text: 'The letter is written', isUser: true } },
  }),
  user('Can you hear me?', { messageStatus: 'failed', canRetry: true }),
  user('Is anybody there?', { messageStatus: 'failed', canRetry: true, isRetrying: true }),
  user('', { images: [PICTURE, PICTURE] }),
  user('What is this?', { images: [PICTURE] }),
  reply('A raven.', { images: [PICTURE] }),
  user(Array.from({ length: 16 }, (_, line) => `${line + 1}. one more thing`).join('\n')),
  reply('', {
    messageId: undefined,
    metadata: {
      liveProcess: {
        steps: [
          { name: 'queryTasks', status: 'done' },
          { name: 'getWeather', status: 'error' },
          { name: 'createOrUpdateTask', status: 'running' },
        ],
      },
    },
  }),
  reply('All sorted, apart from the weather.', {
    metadata: {
      process: {
        durationMs: 8200,
        steps: [
          { name: 'queryTasks', kind: 'read', status: 'done', durationMs: 900 },
          { name: 'createOrUpdateTask', kind: 'write', status: 'done', durationMs: 1200 },
          { name: 'createOrUpdateTask', kind: 'write', status: 'done', durationMs: 1100 },
          { name: 'webSearch', kind: 'read', status: 'done', durationMs: 2500 },
          { name: 'getWeather', kind: 'read', status: 'error' },
        ],
      },
    },
  }),
  reply(
    'Shall we start now?\n[quick-replies]\n1|Yes, start now\n2|Not today, maybe tomorrow\n[/quick-replies]',
  ),
  reply('', {
    metadata: {
      chatMode: 'plan',
      planModeComplete: true,
      blockLayout: 'stacked',
      blocks: ['One thing first.', 'You did a lot today.', 'Shall we call it a day?'].map((text, place) => ({
        id: String(place),
        type: 'text',
        text,
      })),
    },
  }),
  reply('[status:processing]\n[init]'),
  reply(
    '[status:processing]\n[text] Let me look at the project.\n[tool:read] README.md\n[tool:glob] src\n[tool:grep] TODO\n[tool:bash] npm test\n[tool:websearch] test runner\n[tool:multi-edit] app.ts\n[tool:task] queryTasks',
  ),
  reply(
    '[text] Let me look at the project.\n[tool:read] README.md\n[edit:start] src/app.ts\n[edit:old]\nconst done = false;\n[edit:new]\nconst done = true;\n[edit:end]\n[tool:bash] npm test\nAll tests pass now.\n[edit:start] src/main.ts\n[edit:old]\n[edit:new]\nstart();\n[edit:end]\n[context] 42% remaining\n[status:done]',
  ),
  user('In another conversation bubbles have another colour.', { chatStyle: 'secondary' }),
  reply('And replies are wider, without a picture beside them.', { chatStyle: 'secondary' }),
];

import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../../../testServer';
import { appTexts } from '../answers/appTexts';
import { say } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import { TASK_TEXTS } from '../answers/taskTexts';
import { chatDevice } from '../chatDevice';
import type { ChatLanguage } from '../understanding/languageOf';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
});
after(() => server.close());

test('what the app says for somebody who has finished something or is stuck is taken for no wish, in every language', async () => {
  const title = 'Water the plants';
  for (const language of Object.keys(TASK_TEXTS) as ChatLanguage[]) {
    const t = appTexts(language);
    const note = t('focus.completion.chat_message_line4', { summary: 'Even the cactus' });
    const finished = TASK_TEXTS[language].finished.map((text) => say(text, { title }));
    const stuck = SMALL_TALK[language].stuck;
    const cases: [string, string[]][] = [
      [`@${title}\n\n${t('tasks.completion_note.chat_done')}\n${note}`, finished],
      [`${t('tasks.completion_note.chat_done_named', { title })}\n${note}`, finished],
      [`@${title} ${t('focus.stuck_chat_message')}`, stuck],
      [t('focus.countup_stuck_chat_message'), stuck],
      [
        `@Funeral\n\n${t('tasks.completion_note.chat_done')}`,
        [say(TASK_TEXTS[language].ended, { title: 'Funeral' })],
      ],
    ];
    const phone = await chatDevice(server);
    for (const [message, answers] of cases) {
      const { response } = await phone.say(message, { userContext: { preferredLanguage: language } });
      assert.ok(answers.includes(response), `${language}: ${message} → ${response}`);
    }
  }
});

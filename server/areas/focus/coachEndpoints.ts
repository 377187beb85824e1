import { z } from 'zod';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, gone } from '../../core/endpoint';
import { recordId } from '../../core/input';
import { pick, say } from '../chat/answers/say';
import type { ChatLanguage } from '../chat/understanding/languageOf';
import { speak } from '../voice/speechFiles';
import { COACH_TEXTS } from './coachTexts';
import { sessionStore } from './sessionStore';

const about = z.object({ taskTitle: z.string().max(1000), userLanguage: z.string().default('en') });

/** A few words before, in and after a session. */
export function coachEndpoints(service: Service): Endpoint[] {
  const store = sessionStore(service.db);
  const speakOf = (
    kind: keyof (typeof COACH_TEXTS)['en'],
    { taskTitle, userLanguage }: z.output<typeof about>,
  ) => {
    const texts = COACH_TEXTS[userLanguage as ChatLanguage] ?? COACH_TEXTS.en;
    return say(pick(texts[kind], Math.floor(clock.now() / 60_000)), { title: taskTitle });
  };
  return [
    endpoint({
      method: 'POST',
      path: '/api/ai/focus/pep-talk',
      body: about.extend({ speech: z.looseObject({}).optional() }),
      async prepare({ user, body }) {
        const text = speakOf('pepTalk', body);
        return { pep_talk: text, ...(body.speech && { audioUrl: await speak(service, user.id, text) }) };
      },
      handle: ({ prepared }) => prepared,
    }),
    endpoint({
      method: 'POST',
      path: '/api/ai/focus/stuck-support',
      body: about,
      handle: ({ body }) => ({ support_text: speakOf('stuck', body) }),
    }),
    endpoint({
      method: 'POST',
      path: '/api/focus/sessions/:id/summarize',
      params: z.object({ id: recordId }),
      body: about.extend({ summary: z.string() }),
      handle({ user, params, body }) {
        if (!store.find(user.id, params.id)) throw gone();
        return { praise_text: speakOf('praise', body) };
      },
    }),
  ];
}

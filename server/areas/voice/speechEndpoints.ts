import { z } from 'zod';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { hearingOf } from './hearing';
import { speak } from './speechFiles';

/** Of the app. */
const language = z.string().optional();

export function speechEndpoints(service: Service): Endpoint[] {
  function hear({ body }: { body: { language?: string } }) {
    const { text, refusal, failure } = hearingOf(service, body.language);
    if (refusal ?? failure) throw refuse(503, refusal ?? failure ?? '');
    return { text };
  }

  return [
    endpoint({
      method: 'POST',
      path: '/api/ai/tts',
      body: z.object({ text: z.string().trim().min(1).max(5000) }),
      prepare: ({ user, body }) => speak(service.settings, user.id, body.text),
      handle({ prepared: audioUrl }) {
        if (!audioUrl) throw refuse(429, 'No more can be read aloud today');
        return { audioUrl };
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/ai/transcribe',
      body: z.object({ audio: z.file().min(1, 'The recording is empty'), language }),
      handle: hear,
    }),
    endpoint({
      method: 'POST',
      path: '/api/ai/transcribe-chunks',
      body: z.object({ chunks: z.array(z.string()).min(1, 'The recording is empty'), language }),
      handle: hear,
    }),
  ];
}

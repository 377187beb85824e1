import { z } from 'zod';
import { defaultTtsVoice } from '../../../src/domain/voice/ttsVoice';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { callTimeOf } from './callTime';
import { cuePaths, speak } from './speechFiles';
import { hearingOf } from './testVoice';
import { voicesOf } from './voices';

/** Of the app. */
const language = z.string().optional();

export function speechEndpoints(service: Service): Endpoint[] {
  const callTime = callTimeOf(service);
  const findLanguage = service.db
    .prepare<[string], string | null>('SELECT preferred_language FROM profiles WHERE user_id = ?')
    .pluck();
  function hear({ body }: { body: { language?: string } }) {
    const { text, refusal, failure } = hearingOf(service, body.language);
    if (refusal ?? failure) throw refuse(503, refusal ?? failure ?? '');
    return { text };
  }

  return [
    endpoint({
      method: 'POST',
      path: '/api/ai/tts',
      body: z.object({ text: z.string().trim().min(1).max(5000), voice: z.string().optional() }),
      prepare: ({ user, body }) =>
        speak(service.settings, user.id, body.text, {
          voice: body.voice,
          language: findLanguage.get(user.id),
        }),
      handle({ prepared: audioUrl }) {
        if (!audioUrl) throw refuse(429, 'No more can be read aloud today');
        return { audioUrl };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/ai/tts/voices',
      query: z.object({ locale: z.string().default('en') }),
      handle: ({ user, query: { locale } }) => ({
        defaultVoice: defaultTtsVoice(locale),
        voices: voicesOf(locale).map(({ pitch: _, ...voice }) => voice),
        quota: callTime.quotaOf(user.id),
      }),
    }),
    endpoint({
      method: 'GET',
      path: '/api/ai/tts/backchannel',
      query: z.object({ voice: z.string() }),
      handle: ({ query, serviceUrl }) => ({
        clips: cuePaths(query.voice).map(({ path, text }) => ({ url: new URL(path, serviceUrl).href, text })),
      }),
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

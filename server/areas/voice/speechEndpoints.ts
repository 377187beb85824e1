import { z } from 'zod';
import { defaultTtsVoice } from '../../../src/domain/voice/ttsVoice';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, Refusal, refuse } from '../../core/endpoint';
import { callTimeOf } from './callTime';
import { cuePaths, speak } from './speechFiles';
import { speechModel, usedUp } from './speechModel';
import { hearingOf } from './testVoice';
import { voicesOf } from './voices';
import { wavFile } from './wavFile';

/** Of the app. */
const language = z.string().optional();

export function speechEndpoints(service: Service): Endpoint[] {
  const callTime = callTimeOf(service);
  const findLanguage = service.db
    .prepare<[string], string | null>('SELECT preferred_language FROM profiles WHERE user_id = ?')
    .pluck();
  const model = speechModel(service);

  async function hear(userId: string, recording: Blob, name: string, language?: string): Promise<string> {
    if (model)
      return model.hear(userId, recording, name, language).catch((error) => {
        throw error instanceof Refusal ? error : refuse(503, 'Nothing was understood');
      });
    const { text, refusal, failure } = hearingOf(service, language);
    if (refusal ?? failure) throw refuse(503, refusal ?? failure ?? '');
    return text;
  }

  return [
    endpoint({
      method: 'POST',
      path: '/api/ai/tts',
      body: z.object({ text: z.string().trim().min(1).max(5000), voice: z.string().optional() }),
      prepare: ({ user, body }) =>
        speak(service, user.id, body.text, {
          voice: body.voice,
          language: findLanguage.get(user.id),
        }),
      handle({ prepared: audioUrl }) {
        if (!audioUrl) throw usedUp();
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
      prepare: ({ user, body: { audio, language } }) => hear(user.id, audio, audio.name, language),
      handle: ({ prepared: text }) => ({ text }),
    }),
    endpoint({
      method: 'POST',
      path: '/api/ai/transcribe-chunks',
      body: z.object({ chunks: z.array(z.string()).min(1, 'The recording is empty'), language }),
      prepare({ user, body: { chunks, language } }) {
        const bytes = Buffer.concat(chunks.map((chunk) => Buffer.from(chunk, 'base64')));
        const sound = wavFile(new Int16Array(new Uint8Array(bytes).buffer, 0, bytes.length >> 1));
        return hear(user.id, new Blob([new Uint8Array(sound)]), 'speech.wav', language);
      },
      handle: ({ prepared: text }) => ({ text }),
    }),
  ];
}

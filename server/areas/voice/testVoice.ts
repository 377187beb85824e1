import type { Hono } from 'hono';
import { z } from 'zod';
import type { Service } from '../../core/area';
import { onlyThisComputer } from '../../core/onlyThisComputer';
import { callTimeOf } from './callTime';
import { DEAF } from './deaf';

const hearing = z.object({
  /** What is understood of whoever speaks with a person's voice. */
  text: z.string().default('Remind me to water the plants tomorrow at nine'),
  streamMode: z.enum(['bidirectional', 'input']).default('bidirectional'),
  /** Refuses each start. */
  refusal: z.string().optional(),
  /** Breaks off a transcription at its first sound. */
  failure: z.string().optional(),
});

const testVoice = hearing.extend({
  /** Of everybody's time for calls today. */
  remainingSeconds: z.number().optional(),
});

export type Hearing = z.output<typeof hearing>;

const hearings = new WeakMap<Service, Hearing>();

/** There is no speech recogniser here: a test says what is heard, and everybody else is told so in its place. */
export const hearingOf = (service: Service, language = 'en'): Hearing =>
  hearings.get(service) ?? hearing.parse(service.settings.test ? {} : { text: DEAF[language] ?? DEAF.en });

export function serveTestVoice(app: Hono, service: Service): void {
  if (!service.settings.test) return;
  app.post('/test/voice', onlyThisComputer, async (c) => {
    const { remainingSeconds, ...heard } = testVoice.parse(await c.req.json());
    hearings.set(service, heard);
    if (remainingSeconds !== undefined) callTimeOf(service).leave(remainingSeconds);
    return c.json(heard);
  });
}

import type { Hono } from 'hono';
import { z } from 'zod';
import type { Service } from '../../core/area';
import { onlyThisComputer } from '../../core/onlyThisComputer';
import { DEAF } from './deaf';

const hearing = z.object({
  /** What is understood of any recording. */
  text: z.string().default('Remind me to water the plants tomorrow at nine'),
  streamMode: z.enum(['bidirectional', 'input']).default('bidirectional'),
  /** Refuses each start. */
  refusal: z.string().optional(),
  /** Breaks off a transcription at its first sound. */
  failure: z.string().optional(),
});

export type Hearing = z.output<typeof hearing>;

const hearings = new WeakMap<Service, Hearing>();

/** There is no speech recogniser here: a test says what is heard, and everybody else is told so in its place. */
export const hearingOf = (service: Service, language = 'en'): Hearing =>
  hearings.get(service) ?? hearing.parse(service.settings.test ? {} : { text: DEAF[language] ?? DEAF.en });

export function serveHearingAid(app: Hono, service: Service): void {
  if (!service.settings.test) return;
  app.post('/test/hearing', onlyThisComputer, async (c) => {
    hearings.set(service, hearing.parse(await c.req.json()));
    return c.json(hearingOf(service));
  });
}

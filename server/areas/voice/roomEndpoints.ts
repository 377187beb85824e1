import { randomUUID } from 'node:crypto';
import { AccessToken, RoomAgentDispatch, RoomConfiguration, type VideoGrant } from 'livekit-server-sdk';
import { z } from 'zod';
import { accountRecords } from '../../auth/accountRecord';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, type RequestUser, refuse } from '../../core/endpoint';
import { listOf } from '../../core/input';
import { conversationStore } from '../chat/conversationStore';
import { callTimeOf } from './callTime';

const side = z.string().min(1).max(20);
const translator = z.object({
  mode: z.literal('translator'),
  translator: z.object({
    languages: z.object({ me: side, them: side }),
    autoPlay: z.enum(['off', 'them', 'me', 'both']),
  }),
});
const call = z.object({
  mode: z.undefined().optional(),
  conversationId: z.string().optional(),
  voiceSessionId: z.string().min(1),
  locale: z.string(),
  voice: z.string(),
  timezone: z.string().optional(),
});
const measurement = z.looseObject({ url: z.string(), ok: z.boolean() });

/** As long as a user can talk on one day. */
const GRANTED = '1h';
/** The way in is enough: nobody stays in a room that is only measured. */
const MEASURED = '5m';

/**
 * Calls and translations in the rooms of a LiveKit server. The other end is an agent of that server, which the settings
 * name; a room without one would be a dead line, so nobody is let into it.
 */
export function roomEndpoints(service: Service): Endpoint[] {
  const { liveKit, appConfig, log } = service.settings;
  const { urls, apiKey, apiSecret } = liveKit;
  const callTime = callTimeOf(service);
  const conversations = conversationStore(service.db);
  const accounts = accountRecords(service.db);
  const canMeet = (agent: string) => urls.length > 0 && apiKey && apiSecret && agent;

  /** Anybody can sign up with an address that is on the list; only its owner can confirm it. */
  function mayTranslate(userId: string): boolean {
    const { email, emailVerified } = accounts.read(userId);
    return emailVerified && !!appConfig.translatorAllowedEmails?.includes(email);
  }

  function sign(user: RequestUser, ttl: string, grant: VideoGrant, agent?: { name: string; task: object }) {
    const token = new AccessToken(apiKey, apiSecret, { identity: user.id, ttl });
    token.addGrant({ room: `corvanta-${randomUUID()}`, roomJoin: true, ...grant });
    if (agent) {
      const metadata = JSON.stringify({ ...agent.task, userId: user.id });
      const agents = [new RoomAgentDispatch({ agentName: agent.name, metadata })];
      token.roomConfig = new RoomConfiguration({ agents });
    }
    return token.toJwt();
  }

  return [
    endpoint({
      method: 'POST',
      path: '/api/voice/livekit/token',
      body: z.union([translator, call]),
      async prepare({ user, body }) {
        const name = body.mode ? liveKit.translator : liveKit.assistant;
        // The agent reads and continues it.
        if (!body.mode && body.conversationId) conversations.get(user.id, body.conversationId);
        if (!canMeet(name)) return null;
        return sign(user, GRANTED, {}, { name, task: body });
      },
      handle({ user, body, prepared: token }) {
        if (body.mode && !mayTranslate(user.id))
          throw refuse(403, 'The translator is not open to this account');
        if (!token) throw refuse(503, 'This service has no rooms for that');
        const room = { url: urls[0], urls, token };
        if (body.mode) return room;
        const quota = callTime.quotaOf(user.id);
        if (quota.exhausted) throw refuse(403, 'VOICE_QUOTA_EXHAUSTED', { quota });
        return { ...room, voiceSessionId: body.voiceSessionId, quota };
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/voice/livekit/probe',
      prepare: async ({ user }) => (canMeet('nobody') ? sign(user, MEASURED, { canPublish: false }) : null),
      handle({ prepared: token }) {
        if (!token) throw refuse(503, 'This service has no rooms');
        return { token, urls };
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/voice/livekit/probe-report',
      body: z.object({
        results: listOf(measurement),
        chosen: z.string().nullable(),
        apiUrl: z.string(),
        country: z.string().nullable(),
      }),
      handle({ body: { chosen, country } }) {
        log(`Voice server chosen by a device (${country ?? 'country unknown'}): ${chosen ?? 'none'}`);
      },
    }),
  ];
}

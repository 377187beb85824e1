import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';

/** Names a call, and holds its beginning: `voiceCallStartMs` reads it. */
export const newVoiceSessionId = (): string => `vs-${clock.now()}-${randomBase36(5)}`;

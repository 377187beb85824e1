import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';

/** Says what the id was made for: a message or conversation of this device, or a reply that the service left unnamed. */
type ChatIdKind = 'temp' | 'capture' | 'user' | 'ai' | 'ai-im' | 'ai-stream' | 'ai-cont';

/** An id for what the service has not named. */
export const newChatId = (kind: ChatIdKind): string => `${kind}-${clock.now()}-${randomBase36(9)}`;

import { UNASKED } from '../../../src/domain/socket/protocol';
import type { Service } from '../../core/area';
import { storeAndTell } from '../../core/storeAndTell';
import { conversationStore } from './conversationStore';
import type { NewMessage } from './messageStore';
import { replyWriter } from './replyWriter';

/** When it `isQuiet` it shows no notification. */
type Unasked = Pick<NewMessage, 'text' | 'metadata'> & { isQuiet?: boolean };

/**
 * Lets the assistant write into the main conversation by itself. `write` runs in the message's transaction, and answers
 * null when there is nothing to say after all.
 */
export function sayUnasked(service: Service): (userId: string, write: () => Unasked | null) => void {
  const conversations = conversationStore(service.db);
  const writeReply = replyWriter(service);
  return (userId, write) =>
    storeAndTell(service, userId, (push) => {
      const said = write();
      if (!said) return;
      const { isQuiet } = said;
      writeReply(push, conversations.main(userId), [said], {
        isQuiet,
        source: isQuiet ? undefined : UNASKED,
      });
    });
}

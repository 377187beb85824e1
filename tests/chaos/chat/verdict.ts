import { chatDevice } from '../../../server/areas/chat/chatDevice';
import type { Device } from '../device';
import type { Service } from '../service';
import type { VirtualTime } from '../virtualTime';
import type { ChatApp } from './run';

interface Line {
  id: string;
  text: string;
}

/**
 * Once all is well again, each message has to be there once, in one order on all devices and in the service, with a
 * reply or a way to try again. `said` are the texts that have to be there.
 */
export async function judgeChats(
  devices: readonly Device[],
  service: Service,
  said: readonly string[],
  time: VirtualTime,
): Promise<string[]> {
  const complaints: string[] = [];
  const places = new Map(said.map((text) => [text, 0]));
  const count = (text: string) => places.set(text, (places.get(text) ?? 0) + 1);
  const { ask, history } = await chatDevice(service.running, service.account);
  const { conversations } = await ask('GET', 'conversations?source=chat');
  const served = new Map<string, Line[]>();
  for (const { id } of conversations) {
    const lines = await history(`conversationId=${id}&pageSize=500`);
    served.set(id, lines);
    for (const { role, text } of lines) if (role === 'user') count(text);
    const last = lines.at(-1);
    if (last?.role === 'user') complaints.push(`Nothing answers ${last.text}`);
  }

  for (const device of devices) {
    const app = device.app as ChatApp;
    await finished(Promise.all([app.pullMessages(), app.loadConversations()]), time);
    for (const id of new Set([...served.keys(), ...app.conversationIds()])) {
      await finished(app.openChat(id), time);
      if (served.has(id)) await finished(app.loadWholeHistory(id), time);
      const shown = [...app.messages(id)].reverse();
      for (const { content, _status, _isStreaming } of shown) {
        if (_status === 'sending' || _isStreaming)
          complaints.push(`${device.name} still waits for ${content}`);
        // The service has none of it: the device offers another try.
        if (_status === 'failed' && !places.get(content)) count(content);
      }
      const lines = served.get(id) ?? [];
      const isServed = ({ id: one }: { id: string }) => lines.some((line) => line.id === one);
      const difference = compare(
        shown.filter((message) => message._status !== 'failed' || isServed(message)),
        lines,
      );
      if (difference) complaints.push(`${device.name} ${difference} in ${id}`);
    }
  }
  for (const [text, times] of places) if (times !== 1) complaints.push(`${text} is there ${times} times`);
  return complaints;
}

function compare(shown: { id: string; content: string }[], served: Line[]): string | null {
  const place = Math.max(shown.length, served.length);
  for (let at = 0; at < place; at++) {
    if (shown[at]?.id === served[at]?.id) continue;
    return `shows “${shown[at]?.content ?? 'nothing'}” in place of “${served[at]?.text ?? 'nothing'}”`;
  }
  return null;
}

/** Lets time pass until the app has done it. */
async function finished(work: Promise<unknown>, time: VirtualTime): Promise<void> {
  let isDone = false;
  const done = () => {
    isDone = true;
  };
  work.then(done, done);
  while (!isDone) await time.pass(1000);
}

/*
 * Compares three accounts of the same chats: what the talk expects, what the service serves and
 * what each device shows. The service is read first, since its lines are the measure for the
 * devices. Both passes add to one tally of places per message, which can be judged only when the
 * last device is through. Complaints are gathered rather than thrown, so one run tells everything
 * that doesn't fit.
 */
import { chatDevice } from '../../../server/areas/chat/chatDevice';
import type { Device } from '../device';
import { PICTURE } from '../pictures';
import type { Service } from '../service';
import type { VirtualTime } from '../virtualTime';
import type { ChatApp } from './talk';
import { nameOf, type Talk } from './talk';

interface Line {
  id: string;
  text: string;
  role: string;
  images?: { url: string }[] | null;
}

/**
 * Once all is well again, each message has to be there once, in one order on all devices and in the service, with a
 * reply or a way to try again; of what was private, nothing is left.
 */
export async function judgeChats(
  devices: readonly Device[],
  service: Service,
  talk: Talk,
  time: VirtualTime,
): Promise<string[]> {
  const { words, deletedChats, deletedReplies, deletedForSure } = talk;
  const complaints: string[] = [];
  const places = new Map<string, number>();
  // Edits add to a text, so "m12." and its edited form "m12.340" are counted as one message.
  const count = (text: string) => places.set(nameOf(text), (places.get(nameOf(text)) ?? 0) + 1);
  // Leaves out what a user has deleted, since that may or may not have reached the service.
  // Replies aren't among the words and stay in unless they were deleted.
  const isExpected = ({ id, text }: { id: string; text: string }) =>
    !deletedReplies.has(id) && !words.get(nameOf(text))?.isGone;
  const { ask, history } = await chatDevice(service.running, service.account);
  const { conversations } = await ask('GET', 'conversations?source=chat');
  const titles = new Map<string, string | null>();
  const served = new Map<string, Line[]>();
  for (const { id, title } of conversations) {
    titles.set(id, title);
    const lines: Line[] = await history(`conversationId=${id}&pageSize=500`);
    served.set(id, lines);
    for (const { id, role, text, images } of lines) {
      // Here the deletion had been stored for sending, so it has to have arrived.
      if (deletedForSure.has(id)) complaints.push(`${text} was deleted, and is there`);
      if (role !== 'user') continue;
      count(text);
      const { picture } = words.get(nameOf(text)) ?? {};
      // Two missing pictures are equal as well, so this also finds a picture on a message that
      // never had one.
      if (fileOf(images?.[0]?.url) !== fileOf(picture)) complaints.push(`${text} has lost its picture`);
      else if (picture && !(await isServed(picture, service))) complaints.push(`Nobody can load ${picture}`);
    }
    const last = lines.at(-1);
    // A question may stand last without a reply if the user has deleted that reply.
    if (last?.role === 'user' && !words.get(nameOf(last.text))?.isLeftAlone)
      complaints.push(`Nothing answers ${last.text}`);
  }

  for (const device of devices) {
    const app = device.app as ChatApp;
    await finished(Promise.all([app.pullMessages(), app.loadConversations()]), time);
    // Takes in conversations that only the device or only the service knows, so that either kind
    // of surplus is noticed.
    for (const id of new Set([...served.keys(), ...app.conversationIds()])) {
      // A private chat may live on in a running app; what it leaves behind is looked for at the
      // end.
      if (app.conversation(id)?.isTemporary) continue;
      await finished(app.openChat(id), time);
      if (served.has(id)) await finished(app.loadWholeHistory(id), time);
      // The app gives the newest first, the service the oldest.
      const shown = [...app.messages(id)].reverse();
      for (const { id, content, images, _status, _isStreaming } of shown) {
        if (deletedForSure.has(id)) complaints.push(`${device.name} has deleted ${content}, and shows it`);
        const { picture } = words.get(nameOf(content)) ?? {};
        if (picture && fileOf(images?.[0]?.url) !== fileOf(picture))
          complaints.push(`${device.name} shows ${content} without its picture`);
        if (_status === 'sending' || _isStreaming)
          complaints.push(`${device.name} still waits for ${content}`);
        // The service has none of it: the device offers another try.
        if (_status === 'failed' && !places.get(nameOf(content))) count(content);
      }
      const lines = served.get(id) ?? [];
      shown.forEach(({ id: one, content, _status }, place) => {
        const isAnswered = lines.some((line) => line.id === one) && shown[place + 1]?.isUser === false;
        if (_status === 'failed' && isAnswered)
          complaints.push(`${device.name} offers to send ${content} again, which was answered`);
      });
      const isServed = ({ id: one }: { id: string }) => lines.some((line) => line.id === one);
      // Failed messages that the service doesn't have can't be compared with it and are left out;
      // those it has must stand in their place.
      const difference = compare(
        shown
          .filter((message) => message._status !== 'failed' || isServed(message))
          .map(({ id, content: text }) => ({ id, text }))
          .filter(isExpected),
        lines.filter(isExpected),
      );
      if (difference) complaints.push(`${device.name} ${difference} in ${id}`);
      const title = app.conversation(id)?.title ?? null;
      if (served.has(id) && title !== titles.get(id))
        complaints.push(`${device.name} calls ${id} ${title}, and not ${titles.get(id)}`);
    }
    for (const [id, isSure] of deletedChats) {
      // Sure only if the deletion was seen in a device's stored queue; otherwise the conversation
      // may still exist.
      if (isSure && (served.has(id) || app.conversation(id)))
        complaints.push(`${id} was deleted, and is there`);
    }
    if (app.waiting() > 0) complaints.push(`${device.name} has ${app.waiting()} changes left to send`);
  }
  for (const [text, { isStored, isGone, chat }] of words) {
    const times = places.get(text) ?? 0;
    // Missing is a fault only for a message that its device had the time to store and that nobody
    // deleted. Being there twice is a fault in any case.
    const isMissing = times === 0 && isStored && !isGone && !deletedChats.has(chat);
    if (isMissing || times > 1) complaints.push(`${text} is there ${times} times`);
  }
  // Lets the devices store what they hold now.
  await time.pass(5000);
  return [...complaints, ...(await leaks(devices, ask))];
}

/** An address begins with the name by which its reader reaches the service, which has several. */
const fileOf = (address: string | undefined) => address && new URL(address).pathname;

/**
 * Asks the service under its present address and compares the bytes, as a good status alone
 * wouldn't prove that it is the same picture.
 */
async function isServed(picture: string, { running }: Service): Promise<boolean> {
  const answer = await fetch(new URL(new URL(picture).pathname, running.url));
  return answer.ok && PICTURE.equals(Buffer.from(await answer.arrayBuffer()));
}

/** Where something of a private chat is left. */
async function leaks(
  devices: readonly Device[],
  ask: (method: string, path: string) => Promise<unknown>,
): Promise<string[]> {
  // Private messages are written with this beginning, such as "secret41.", so one pattern finds
  // them in any record or answer.
  const secret = /secret\d+\./;
  const found = devices.flatMap((device) =>
    device.disk
      .records()
      .filter(([, value]) => secret.test(String(value)))
      .map(([key]) => `${device.name} keeps a secret in ${key}`),
  );
  // The earliest time, so that the changes are asked for from the start.
  const start = new Date(0).toISOString();
  for (const path of [
    'conversations',
    'conversations/search?q=secret',
    'ai/chat/history?pageSize=500',
    'ai/chat/history?search=secret',
    'ai/chat/new-messages?limit=500',
    'ai/chat/keywords',
    `sync/changes?since=${start}`,
  ]) {
    if (secret.test(JSON.stringify(await ask('GET', path))))
      found.push(`The service tells a secret by ${path}`);
  }
  return found;
}

/**
 * Tells the first difference in id or text, or null. It runs to the end of the longer list, so
 * with "m1." and "m2." shown but only "m1." served, it reports "m2." in place of "nothing".
 */
function compare(shown: Pick<Line, 'id' | 'text'>[], served: Pick<Line, 'id' | 'text'>[]): string | null {
  const place = Math.max(shown.length, served.length);
  for (let at = 0; at < place; at++) {
    const [here, there] = [shown[at], served[at]];
    if (here?.id === there?.id && here?.text === there?.text) continue;
    return `shows “${here?.text ?? 'nothing'}” in place of “${there?.text ?? 'nothing'}”`;
  }
  return null;
}

/** Lets time pass until the app has done it. */
async function finished(work: Promise<unknown>, time: VirtualTime): Promise<void> {
  let isDone = false;
  const done = () => {
    isDone = true;
  };
  // A failure ends the waiting too; its effects show in the comparison. Awaiting the work directly
  // would leave nobody to move the virtual time on.
  work.then(done, done);
  while (!isDone) await time.pass(1000);
}

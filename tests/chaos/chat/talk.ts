import type { ChatMessageRecord, MessageImage } from '../../../src/domain/chat/chatMessage';
import type { QueuedRequest } from '../../../src/sync/queuedRequest';
import type { Device } from '../device';
import { PICTURE_URI } from '../pictures';
import type { Random } from '../random';

export type ChatApp = typeof import('./app');

export interface Word {
  /** The conversation in which it was written, perhaps by an id of the device. */
  chat: string;
  /** Its device has had the time to store it. */
  isStored: boolean;
  /** The user has deleted it, or its conversation; it may be there all the same if nobody heard of that. */
  isGone: boolean;
  /** The user has deleted the reply to it. */
  isLeftAlone: boolean;
  picture?: string;
}

/** Apps whose chat was opened: the next start begins anew. */
const opened = new WeakSet<ChatApp>();

/** What people do in the chat, and what has to come of it. */
export class Talk {
  /** By their first text: edits only add to it. */
  readonly words = new Map<string, Word>();
  /** Deleted conversations, and whether that is sure to reach the service. */
  readonly deletedChats = new Map<string, boolean>();
  readonly deletedReplies = new Set<string>();
  /** Messages of which a device has stored that it has to tell the service of their deletion. */
  readonly deletedForSure = new Set<string>();
  private deeds = 0;

  constructor(private readonly random: Random) {}

  /** Looks through each record that a device has written. */
  readonly noteStored = (): Device['disk']['onWritten'] => {
    const records: Record<string, string> = {};
    return (key, value) => {
      const record = String(value);
      records[key] = record;
      const { 'chat-storage-v2': chats = '', 'conversation-storage': list = '' } = records;
      for (const [text, word] of this.words) {
        const isListed = !word.chat.startsWith('temp-') || list.includes(word.chat);
        if (!word.isStored && isListed && chats.includes(`"${text}"`)) word.isStored = true;
      }
      if (key !== 'pending_requests_queue' || value === undefined) return;
      for (const { type, payload } of JSON.parse(record) as QueuedRequest[]) {
        const id = String(payload.id);
        if (type === 'conversation_delete' && this.deletedChats.has(id)) this.deletedChats.set(id, true);
        if (type === 'chat_message_delete') this.deletedForSure.add(String(payload.messageId));
      }
    };
  };

  act(device: Device): void {
    const { random } = this;
    const app = device.app as ChatApp;
    const { log } = device.parts;
    if (!opened.has(app)) {
      opened.add(app);
      app.followOpenChat();
      return void app.loadConversations().catch(() => undefined);
    }
    // Mostly people go on where they are.
    const where = random.weighted({ here: 70, elsewhere: 25, new: 3, private: 2 });
    const ids = app.conversationIds();
    const known = where === 'here' ? (app.openChatId() ?? ids[0]) : random.pick(ids);
    const id = where === 'new' || where === 'private' ? app.newChat(where === 'private') : known;
    const chat = id && app.conversation(id);
    if (!id || !chat) return;
    void app.openChat(id);
    const messages = app.messages(id);
    const failed = messages.find(({ _status }) => _status === 'failed');
    const isAnswered = messages[0]?.isUser === false && !messages[0]._isStreaming;
    const deed = random.weighted({
      say: 24,
      retry: failed ? 12 : 0,
      regenerate: isAnswered ? 3 : 0,
      edit: isAnswered ? 3 : 0,
      deleteMessage: messages.length > 0 ? 1 : 0,
      rename: 1,
      deleteChat: chat.isMain ? 0 : 0.5,
    });
    if (deed !== 'say') log(`${deed} in ${id}`);
    this.deeds++;
    switch (deed) {
      case 'say':
        if (random.chance(0.1)) void this.sayWithPicture(device, app, id);
        else this.say(device, id);
        break;
      case 'retry':
        if (failed) void app.retry(id, failed);
        break;
      case 'regenerate':
        void app.rewrite(id, 'regenerate');
        break;
      case 'edit': {
        const asked = messages.find(({ isUser }) => isUser);
        if (asked) void app.rewrite(id, 'edit', `${nameOf(asked.content)}${this.deeds}`);
        break;
      }
      case 'deleteMessage':
        this.deleteMessage(app, id, messages);
        break;
      case 'rename':
        app.renameConversation(id, `Title ${this.deeds}`);
        break;
      case 'deleteChat':
        this.deleteChat(app, id);
    }
  }

  /** Once an app has ended, it no longer knows as what a conversation began. */
  followChats(app: ChatApp): void {
    for (const word of this.words.values()) word.chat = app.resolveConversationAlias(word.chat);
  }

  private async sayWithPicture(device: Device, app: ChatApp, chat: string): Promise<void> {
    const image = await app.uploadPicture(chat, PICTURE_URI);
    if (image && device.app === app && app.conversation(chat)) this.say(device, chat, image);
  }

  private say(device: Device, chat: string, image?: MessageImage): void {
    const { random } = this;
    const app = device.app as ChatApp;
    const isPrivate = !!app.conversation(chat)?.isTemporary;
    const text = `${isPrivate ? 'secret' : 'm'}${this.words.size}.`;
    device.parts.log(`says ${text} in ${chat}`);
    const picture = image?.url;
    this.words.set(text, { chat, isStored: false, isGone: isPrivate, isLeftAlone: false, picture });
    void app.send(chat, text, image && { messageKind: 'image', images: [image] });
    // A picture may come so late that nothing shall go wrong any more.
    if (!image && random.chance(0.1)) device.killApp(random.below(6), 3000);
  }

  private deleteMessage(app: ChatApp, chat: string, messages: ChatMessageRecord[]): void {
    const place = this.random.below(Math.min(messages.length, 6));
    const message = messages[place];
    if (!message || message._isStreaming) return;
    const word = this.words.get(nameOf(message.content));
    if (message.isUser && word) word.isGone = true;
    if (!message.isUser) {
      this.deletedReplies.add(message.id);
      const asked = messages.slice(place).find(({ isUser }) => isUser);
      const answered = asked && this.words.get(nameOf(asked.content));
      if (answered) answered.isLeftAlone = true;
    }
    void app.deleteMessage(chat, message.id);
  }

  private deleteChat(app: ChatApp, chat: string): void {
    const id = app.resolveConversationAlias(chat);
    const texts = app.messages(id).map(({ content }) => nameOf(content));
    for (const [text, word] of this.words) {
      if (word.chat === id || texts.includes(text)) word.isGone = true;
    }
    this.deletedChats.set(id, false);
    app.removeConversationEverywhere(id);
  }
}

/** What a message was called when it was written. */
export const nameOf = (text: string): string => /^(?:m|secret)\d+\./.exec(text)?.[0] ?? text;

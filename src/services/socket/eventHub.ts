import {
  type ChatUpdateEvent,
  type DirectMessageEvent,
  type FocusContext,
  type FocusUpdateEvent,
  type FridgeUpdateEvent,
  type HabitUpdateEvent,
  type PushOrigin,
  pushes,
  type RitualsUpdateEvent,
  type SettingsUpdateEvent,
  type SystemMessageEvent,
  type TaskUpdateEvent,
  type VoiceQuota,
} from '@/domain/socket/protocol';
import type { AppSocket } from './appSocket';
import { ListenerSet } from './listenerSet';

export interface SocketEventMeta {
  /** The push reports a change that this app instance made itself. */
  fromSelf: boolean;
}

/** Turns what the service pushes into calls of the features' listeners, which outlast every socket. */
export class WebSocketEventHub {
  private readonly connection = new ListenerSet<[connected: boolean]>();
  private readonly errors = new ListenerSet<[error: Error]>();
  private readonly focusContext = new ListenerSet<[FocusContext]>();
  private readonly focus = new ListenerSet<[FocusUpdateEvent, SocketEventMeta]>();
  private readonly tasks = new ListenerSet<[TaskUpdateEvent]>();
  private readonly habits = new ListenerSet<[HabitUpdateEvent]>();
  private readonly fridge = new ListenerSet<[FridgeUpdateEvent, SocketEventMeta]>();
  private readonly chat = new ListenerSet<[ChatUpdateEvent]>();
  private readonly directMessages = new ListenerSet<[DirectMessageEvent]>();
  private readonly settings = new ListenerSet<[SettingsUpdateEvent, SocketEventMeta]>();
  private readonly rituals = new ListenerSet<[RitualsUpdateEvent, SocketEventMeta]>();
  private readonly systemMessages = new ListenerSet<[SystemMessageEvent]>();
  private readonly unreadCount = new ListenerSet<[unreadCount: number]>();
  private readonly voiceQuota = new ListenerSet<[VoiceQuota]>();

  readonly onFocusContextUpdate = this.focusContext.add;
  readonly onFocusUpdate = this.focus.add;
  readonly onTaskUpdate = this.tasks.add;
  readonly onHabitUpdate = this.habits.add;
  readonly onFridgeUpdate = this.fridge.add;
  readonly onChatUpdate = this.chat.add;
  readonly onDMMessage = this.directMessages.add;
  readonly onSettingsUpdate = this.settings.add;
  readonly onRitualsUpdate = this.rituals.add;
  readonly onSystemMessageNew = this.systemMessages.add;
  readonly onSystemMessageUnreadCount = this.unreadCount.add;
  readonly onVoiceQuota = this.voiceQuota.add;
  readonly onConnectionChange = this.connection.add;
  readonly onError = this.errors.add;

  readonly notifyConnection = this.connection.call;
  readonly notifyError = this.errors.call;

  bind(socket: AppSocket, clientId: string, pendingRequestIds: ReadonlySet<string>): void {
    // An action's own push may come after its acknowledgement, when its request id is pending no more.
    const originOf = (push: PushOrigin | null): SocketEventMeta => ({
      fromSelf: push?.sourceClientId === clientId || pendingRequestIds.has(push?.requestId ?? ''),
    });
    socket.on(pushes.focusContext, this.focusContext.call);
    socket.on(pushes.focusUpdate, (push) => this.focus.call(push, originOf(push)));
    socket.on(pushes.taskUpdate, this.tasks.call);
    socket.on(pushes.habitUpdate, this.habits.call);
    socket.on(pushes.fridgeUpdate, (push) => this.fridge.call(push, originOf(push)));
    socket.on(pushes.chatUpdate, this.chat.call);
    socket.on(pushes.directMessage, this.directMessages.call);
    socket.on(pushes.settingsUpdate, (push) => this.settings.call(push, originOf(push)));
    socket.on(pushes.ritualsUpdate, (push) => this.rituals.call(push, originOf(push)));
    socket.on(pushes.systemMessageNew, this.systemMessages.call);
    socket.on(pushes.systemMessageUnreadCount, this.unreadCount.call);
    socket.on(pushes.voiceQuota, this.voiceQuota.call);
  }
}

import type { MessageImage } from '@/domain/chat/chatMessage';
import type { Habit } from '@/domain/habits/habit';
import type { CheckinConfig, Ritual, SupervisionConfig } from '@/domain/home/ritual';
import type { FridgeItem } from '@/domain/household/fridgeItem';
import type { SystemMessage } from '@/domain/messages/systemMessage';

/** Path of the live connection on the service's origin. */
export const SOCKET_PATH = '/ws';

/** Events that the app sends. */
export const requests = {
  focusRequestState: 'focus:request_state',
  focusAction: 'focus_action',
  voiceSessionStart: 'voice:session:start',
  voiceSessionEnd: 'voice:session:end',
  voiceTurnTiming: 'voice:turn:timing',
  chatTurnStart: 'chat:turn:start',
  chatTurnCancel: 'chat:turn:cancel',
  transcriptionStart: 'transcription:start',
  transcriptionAudio: 'transcription:audio',
  transcriptionStop: 'transcription:stop',
  transcriptionCancel: 'transcription:cancel',
  relayConnect: 'relay:connect',
  relayDisconnect: 'relay:disconnect',
  relayCloseSession: 'relay:close_session',
  relaySend: 'relay:send',
  relayResize: 'relay:resize',
  desktopSessionStart: 'desktop_session:start',
  desktopSessionInput: 'desktop_session:input',
  desktopSessionPermission: 'desktop_session:permission',
  desktopSessionEnd: 'desktop_session:end',
} as const;

/** Events that the service sends. */
export const pushes = {
  focusContext: 'focus:context',
  focusUpdate: 'focus:update',
  taskUpdate: 'task:update',
  habitUpdate: 'habit:update',
  fridgeUpdate: 'fridge:update',
  chatUpdate: 'chat:update',
  directMessage: 'dm:message',
  settingsUpdate: 'settings:update',
  ritualsUpdate: 'rituals:update',
  systemMessageNew: 'system_message:new',
  systemMessageUnreadCount: 'system_message:unread_count',
  voiceSpeech: 'voice:speech',
  voiceQuota: 'voice:quota',
  chatTurnEvent: 'chat:turn:event',
  transcriptionEvent: 'transcription:event',
  relayEvent: 'relay:event',
  desktopSessionEvent: 'desktop_session:event',
} as const;

/** Socket.IO's typing of `socket.emit` in the app and `socket.on` in the service. */
export interface AppToServiceEvents {
  [requests.focusRequestState]: () => void;
  [requests.focusAction]: (action: FocusAction, answer?: (reply: FocusActionReply | null) => void) => void;
  [requests.voiceSessionStart]: (
    options: Record<string, never>,
    answer: (reply: VoiceSessionReply) => void,
  ) => void;
  [requests.voiceSessionEnd]: (summary?: VoiceSessionSummary) => void;
  [requests.voiceTurnTiming]: (timing: VoiceTurnTiming) => void;
  [requests.chatTurnStart]: (
    turn: { turnId: string; request: Record<string, unknown> },
    answer: (reply: SocketReply) => void,
  ) => void;
  [requests.chatTurnCancel]: (turn: { turnId: string }) => void;
  [requests.transcriptionStart]: (
    options: TranscriptionStartOptions,
    answer: (reply: TranscriptionStartReply) => void,
  ) => void;
  [requests.transcriptionAudio]: (audio: { requestId: string; chunk: string; isLast: boolean }) => void;
  [requests.transcriptionStop]: (transcription: { requestId: string }) => void;
  [requests.transcriptionCancel]: (transcription: { requestId: string }) => void;
  [requests.relayConnect]: (relay: { connectionId: string }, answer: (reply: SocketReply) => void) => void;
  [requests.relayDisconnect]: (relay: { connectionId: string }) => void;
  [requests.relayCloseSession]: (relay: { connectionId: string; sessionId: string }) => void;
  [requests.relaySend]: (relay: { connectionId: string; data: string }) => void;
  [requests.relayResize]: (relay: { connectionId: string; columns: number; rows: number }) => void;
  [requests.desktopSessionStart]: (
    session: { connectionId: string; options: Record<string, unknown> },
    answer: (reply: SocketReply & { sessionId?: string }) => void,
  ) => void;
  [requests.desktopSessionInput]: (input: { sessionId: string; text: string }) => void;
  [requests.desktopSessionPermission]: (permission: {
    sessionId: string;
    permissionId: string;
    allow: boolean;
    message?: string;
  }) => void;
  [requests.desktopSessionEnd]: (session: { sessionId: string }) => void;
}

/** Socket.IO's typing of `socket.on` in the app and `socket.emit` in the service. */
export interface ServiceToAppEvents {
  [pushes.focusContext]: (context: FocusContext) => void;
  [pushes.focusUpdate]: (event: FocusUpdateEvent) => void;
  [pushes.taskUpdate]: (event: TaskUpdateEvent) => void;
  [pushes.habitUpdate]: (event: HabitUpdateEvent) => void;
  [pushes.fridgeUpdate]: (event: FridgeUpdateEvent) => void;
  [pushes.chatUpdate]: (event: ChatUpdateEvent) => void;
  [pushes.directMessage]: (event: DirectMessageEvent) => void;
  [pushes.settingsUpdate]: (event: SettingsUpdateEvent) => void;
  [pushes.ritualsUpdate]: (event: RitualsUpdateEvent) => void;
  [pushes.systemMessageNew]: (event: SystemMessageEvent) => void;
  [pushes.systemMessageUnreadCount]: (unreadCount: number) => void;
  [pushes.voiceSpeech]: (segment: VoiceSpeechSegment) => void;
  [pushes.voiceQuota]: (quota: VoiceQuota) => void;
  [pushes.chatTurnEvent]: (message: { turnId: string; event: ChatStreamEvent }) => void;
  [pushes.transcriptionEvent]: (message: { requestId: string; event: TranscriptionEvent }) => void;
  [pushes.relayEvent]: (message: { connectionId: string; event: RelayEvent }) => void;
  [pushes.desktopSessionEvent]: (message: { sessionId: string; event: Record<string, unknown> }) => void;
}

export interface SocketReply {
  success: boolean;
  error?: string;
}

/** Who caused a push; the app ignores the echo of its own changes by it. */
export interface PushOrigin {
  sourceClientId?: string | null;
  requestId?: string;
}

export type FocusMode = 'focus' | 'shortBreak' | 'longBreak' | 'countup';

export interface FocusSession {
  id: number;
  userId: string;
  taskId: number | null;
  habitId: number | null;
  actionCardDeckId: string | number | null;
  actionCardKey: string | null;
  mode: FocusMode;
  status: 'RUNNING' | 'PAUSED' | 'FINISHED' | 'CANCELLED';
  plannedDurationSec: number | null;
  elapsedSec: number;
  remainingSec: number | null;
  startedAt: string;
  lastStateChangeAt: string;
  finishedAt: string | null;
}

export interface TaskContextSummary {
  id: number;
  title: string;
  description: string | null;
  status: string;
  progress: number;
  subtasks: unknown[];
}

export interface FocusHabitRef {
  id: number;
  title: string;
  icon: string;
  color: string;
}

export interface FocusContext {
  currentTask: TaskContextSummary | null;
  currentHabit: FocusHabitRef | null;
  session: FocusSession | null;
  /** The last session, once it has ended and until somebody has written a note of it or begun another one. */
  unanswered?: FocusSession | null;
  /** The service's clock in milliseconds. */
  serverNow: number;
}

export interface FocusAction {
  requestId: string;
  [field: string]: unknown;
}

export interface FocusActionReply extends SocketReply {
  [field: string]: unknown;
}

export interface FocusUpdateEvent extends PushOrigin {
  ts: number;
  payload: {
    event: 'started' | 'resumed' | 'paused' | 'finished' | 'noted' | 'cancelled' | 'reset';
    session: FocusSession | null;
  };
}

export interface TaskUpdateEvent extends PushOrigin {
  payload: { event: 'created' | 'updated' | 'deleted'; taskId?: number };
}

export interface HabitUpdateEvent extends PushOrigin {
  payload: {
    event: 'created' | 'updated' | 'deleted' | 'logged' | 'decremented';
    habit?: Pick<Habit, 'id'> & Partial<Habit>;
    habitId?: number;
    todayCount?: number;
    /** "user" for what the user did, also on another device. */
    source: string;
  };
}

export interface FridgeUpdateEvent extends PushOrigin {
  payload: {
    event: 'created' | 'updated' | 'deleted' | 'consumed';
    item?: FridgeItem;
    itemId?: number;
    /** What is left of a consumed item. */
    quantity?: number;
    /** "user" for what the user did, also on another device. */
    source: string;
  };
}

export const UNASKED = 'unasked';

export interface ChatUpdateEvent extends PushOrigin {
  payload: {
    event:
      | 'message_added'
      | 'conversation_created'
      | 'conversation_updated'
      | 'conversation_deleted'
      | 'message_deleted'
      | 'message_updated';
    conversationId: string;
    conversationTitle?: string;
    /** By the service's clock. */
    happenedAt?: string;
    /** Of an added message; `UNASKED` when the assistant speaks by itself and wants to be noticed. */
    source?: string;
    messageId?: string;
    clientMessageId?: string;
    metadataPatch?: Record<string, unknown>;
  };
}

export interface DirectMessageEvent extends PushOrigin {
  payload: {
    conversationId: string;
    message: { id: string; content: string; isUser: boolean; timestamp: string; images?: MessageImage[] };
  };
}

/** The settings that the service keeps, with the report switches that stand on the user's record. */
export interface PushedSettings {
  preferredLanguage?: string;
  timezone?: string;
  dayStartMinute?: number;
  launchTab?: string;
  ttsVoice?: string | null;
  autoStartBreaks?: boolean;
  autoStartFocus?: boolean;
  soundEnabled?: boolean;
  vibrationEnabled?: boolean;
  dailyReportEnabled?: boolean;
  mealRecipeEnabled?: boolean;
  dailyReportInstruction?: string | null;
  mealRecipeInstruction?: string | null;
}

/** Without any setting it says that something else of the user has changed, such as their name or picture. */
export interface SettingsUpdateEvent extends PushOrigin {
  payload: { settings: PushedSettings };
}

export interface RitualsUpdateEvent extends PushOrigin {
  payload:
    | { event: 'checkin_config'; config: CheckinConfig }
    | { event: 'supervision_config'; config: SupervisionConfig }
    | { event: 'ritual_upserted'; ritual: Ritual }
    | { event: 'ritual_deleted'; ritualId: number };
}

export interface SystemMessageEvent extends PushOrigin {
  payload: { message: SystemMessage };
}

export interface VoiceSpeechSegment {
  clientMessageId: string;
  text: string;
  /** Left out, the app has the text spoken itself. */
  audioUrl?: string;
  final: boolean;
}

export interface VoiceQuota {
  exhausted: boolean;
  remainingSeconds: number;
}

export interface VoiceSessionReply extends SocketReply {
  quota?: VoiceQuota;
}

export interface VoiceSessionSummary {
  voiceSessionId: string;
  startedAt: number;
  endedAt: number;
}

/** Spans in milliseconds; one whose marks are missing is left out. */
export interface VoiceTurnTiming {
  voiceSessionId: string;
  platform: 'android';
  voice: string;
  completed: boolean;
  transcriptChars?: number;
  endpointMs?: number;
  asrMs?: number;
  firstChunkMs?: number;
  firstSentenceMs?: number;
  ttsMs?: number;
  playbackMs?: number;
  totalMs?: number;
}

/** What the assistant did. */
export interface ChatAction {
  type: string;
  payload?: Record<string, unknown>;
  [field: string]: unknown;
}

/** One event of a streamed chat turn, which ends with `complete` or `error`. */
export type ChatStreamEvent =
  | { type: 'chunk'; content?: string; accumulated?: string; serverSpeech?: boolean }
  | { type: 'function_call'; name?: string; args?: unknown }
  | { type: 'function_result'; name?: string; result?: unknown; action?: ChatAction }
  | {
      type: 'status';
      stage?: string;
      message?: string;
      toolName?: string;
      step?: number;
      totalSteps?: number;
      statusKey?: string;
    }
  | {
      type: 'turn_rewrite';
      mode?: string;
      userMessageId?: string;
      userClientMessageId?: string;
      removedMessageIds?: string[];
      content?: string;
    }
  | { type: 'reaction'; emoji?: string; userClientMessageId?: string }
  | {
      type: 'intermediate_message';
      response?: string;
      aiMessageId?: string;
      aiClientMessageId?: string;
      action?: ChatAction;
      [metadata: string]: unknown;
    }
  | {
      type: 'complete';
      response?: string;
      aiMessageId?: string;
      aiClientMessageId?: string;
      action?: ChatAction;
      conversationId?: string;
      generatedTitle?: string;
      aiReaction?: { emoji?: string; userClientMessageId?: string; userMessageId?: string };
      rewrite?: object;
      serverSpeech?: boolean;
      [metadata: string]: unknown;
    }
  | { type: 'error'; error?: string; code?: string; userMessageSaved?: boolean };

export interface TranscriptionStartOptions {
  language: string;
  audioFormat: 'pcm_16bit';
  enablePunc: boolean;
  enableDdc: boolean;
  /** Asks for voice activity events too. */
  vadGate?: boolean;
}

export interface TranscriptionStartReply extends SocketReply {
  requestId?: string;
  /** "input": the text comes only after the audio was stopped. */
  streamMode?: 'bidirectional' | 'input';
}

export type TranscriptionEvent =
  | { type: 'partial'; text: string; isFinal: boolean }
  | { type: 'final'; text: string }
  | { type: 'error'; error: string }
  | { type: 'vad'; speaking: boolean; confirmed: boolean }
  | { type: 'ended' };

export type RelayEvent =
  { type: 'connected' } | { type: 'data'; data: string } | { type: 'closed'; error?: string };

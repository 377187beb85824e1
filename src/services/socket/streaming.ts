import {
  type ChatStreamEvent,
  pushes,
  requests,
  type SocketReply,
  type TranscriptionEvent,
  type TranscriptionStartOptions,
  type TranscriptionStartReply,
} from '@/domain/socket/protocol';
import { i18n } from '@/i18n';
import { type AppSocket, createRequestId } from './appSocket';
import { callSafely } from './listenerSet';

interface Turn {
  onEvent(event: ChatStreamEvent): void;
  /** The service has taken the turn on; until then its caller waits for the start's answer alone. */
  isStarted: boolean;
}

const START_TIMEOUT_MS = 8000;

/** Streams chat turns and speech to the service and their events back. */
export class WebSocketStreamingChannel {
  private socket: AppSocket | null = null;
  private readonly turns = new Map<string, Turn>();
  private readonly transcriptions = new Map<string, (event: TranscriptionEvent) => void>();
  /** The transcription that the microphone's audio goes to. */
  private openTranscription: string | null = null;

  bind(socket: AppSocket): void {
    this.socket = socket;
    socket.on(pushes.chatTurnEvent, (message) => {
      const turn = this.turns.get(message?.turnId);
      if (!turn || !message.event) return;
      if (message.event.type === 'complete' || message.event.type === 'error') {
        this.turns.delete(message.turnId);
      }
      callSafely(turn.onEvent, message.event);
    });
    socket.on(pushes.transcriptionEvent, (message) => {
      const onEvent = this.transcriptions.get(message?.requestId);
      if (!onEvent || !message.event) return;
      if (message.event.type === 'ended' || message.event.type === 'error') {
        this.forgetTranscription(message.requestId);
      }
      callSafely(onEvent, message.event);
    });
  }

  /** Ends what the lost connection carried; nothing of it comes back over the next one. */
  handleDisconnect(): void {
    const turns = [...this.turns.values()];
    const transcriptions = [...this.transcriptions.values()];
    this.turns.clear();
    this.transcriptions.clear();
    this.openTranscription = null;
    for (const { onEvent, isStarted } of turns) {
      if (isStarted) {
        callSafely(onEvent, { type: 'error', error: 'Socket disconnected', code: 'SOCKET_DISCONNECTED' });
      }
    }
    for (const onEvent of transcriptions) {
      callSafely(onEvent, { type: 'error', error: i18n.t('errors.voice.ws_not_connected') });
    }
  }

  /** Resolves once the service has taken or refused the turn. `turnId` is what `cancelChat` takes. */
  sendChat(
    request: object,
    onEvent: (event: ChatStreamEvent) => void,
    timeoutMs: number,
  ): Promise<SocketReply & { turnId?: string }> {
    const { socket } = this;
    if (!socket?.connected) return Promise.resolve({ success: false, error: 'Socket not connected' });
    const turnId = createRequestId();
    const turn: Turn = { onEvent, isStarted: false };
    this.turns.set(turnId, turn);
    return new Promise((resolve) => {
      // A callback and not a promise: the turn's first event may follow within the same packet.
      socket
        .timeout(timeoutMs)
        .emit(
          requests.chatTurnStart,
          { turnId, request: request as Record<string, unknown> },
          (failure: Error | null, answer?: SocketReply) => {
            turn.isStarted = !failure && answer?.success === true;
            if (turn.isStarted) return resolve({ ...answer, success: true, turnId });
            this.turns.delete(turnId);
            resolve({ success: false, error: failure?.message ?? answer?.error });
          },
        );
    });
  }

  cancelChat(turnId: string): void {
    if (this.turns.delete(turnId)) this.socket?.emit(requests.chatTurnCancel, { turnId });
  }

  /** A start that fails says why in the user's language, as the speech input shows it. */
  startTranscription(
    options: TranscriptionStartOptions,
    onEvent: (event: TranscriptionEvent) => void,
  ): Promise<TranscriptionStartReply> {
    const { socket } = this;
    if (!socket?.connected) {
      return Promise.resolve({ success: false, error: i18n.t('errors.voice.ws_not_connected') });
    }
    return new Promise((resolve) => {
      socket
        .timeout(START_TIMEOUT_MS)
        .emit(
          requests.transcriptionStart,
          options,
          (failure: Error | null, answer?: TranscriptionStartReply) => {
            if (failure || !answer) {
              resolve({ success: false, error: i18n.t('errors.voice.start_transcription_failed') });
              return;
            }
            if (answer.success && answer.requestId) {
              this.transcriptions.set(answer.requestId, onEvent);
              this.openTranscription = answer.requestId;
            }
            resolve(answer);
          },
        );
    });
  }

  /** `chunk` is the Base64 text of 100 ms of sound. */
  sendTranscriptionAudio(chunk: string, isLast: boolean): void {
    const requestId = this.openTranscription;
    if (requestId) this.socket?.emit(requests.transcriptionAudio, { requestId, chunk, isLast });
  }

  /** Ends the audio; the remaining text still comes. */
  stopTranscription(): void {
    const requestId = this.openTranscription;
    this.openTranscription = null;
    if (requestId) this.socket?.emit(requests.transcriptionStop, { requestId });
  }

  cancelTranscription(requestId: string): void {
    if (!this.transcriptions.has(requestId)) return;
    this.forgetTranscription(requestId);
    this.socket?.emit(requests.transcriptionCancel, { requestId });
  }

  private forgetTranscription(requestId: string): void {
    this.transcriptions.delete(requestId);
    if (this.openTranscription === requestId) this.openTranscription = null;
  }
}

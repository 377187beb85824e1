import { resolveSendWindowMs, resolveVadSendWindowMs } from './sendWindows';
import type { VadState } from './transcript';

/** From this input level on, from 0 to 1, a moment doesn't count as quiet. */
const SPEECH_LEVEL_THRESHOLD = 0.12;
/** Nobody says anything for so long: the utterance begins anew. */
const NO_SPEECH_RESTART_MS = 10_000;
const MAX_UTTERANCE_MS = 60_000;
/** Silence after speech of which no text has come yet. */
const VAD_NO_TEXT_WAIT_MS = 1200;
/** A listener's sounds begin after so long, and are so far apart, with a little chance in it. */
const BACKCHANNEL_AFTER_MS = 10_000;
const BACKCHANNEL_JITTER_MS = 3000;

/** What is known at one moment beside the utterance itself. */
export interface Moment {
  now: number;
  vad: VadState;
  /** A reply is being read aloud. */
  isSpeaking: boolean;
  /** The service writes only when everything is said. */
  isBatch: boolean;
}

/** "bargeIn": the user interrupts the reply. "cue": a listener's sound is due. */
type TurnStep = 'bargeIn' | 'cue' | 'finish' | 'drop';

/** One utterance of a call: follows what is heard of it, and says when it is the other's turn. */
export class Utterance {
  transcript = '';
  hasSpeech = false;
  isBargeIn = false;
  lastActivityAt: number;
  private nextCueAt = 0;

  constructor(
    private startedAt: number,
    private readonly canTalkOver: boolean,
    private readonly random: () => number = Math.random,
  ) {
    this.lastActivityAt = startedAt;
  }

  /** What comes while a reply is read aloud may be the reply itself; the answer says whether the text counts. */
  hearText(text: string, { now, isSpeaking }: Pick<Moment, 'now' | 'isSpeaking'>): boolean {
    if (!text.trim() || isSpeaking) return false;
    this.transcript = text.trim();
    this.hasSpeech = true;
    this.lastActivityAt = now;
    return true;
  }

  hearLevel(level: number, now: number): void {
    if (level >= SPEECH_LEVEL_THRESHOLD) this.lastActivityAt = now;
  }

  /** To be asked every 100 ms. */
  step(moment: Moment): TurnStep | null {
    const { now, vad, isSpeaking } = moment;
    const lasted = now - this.startedAt;
    if (isSpeaking) {
      if (vad.speaking && vad.speechConfirmed) {
        this.isBargeIn = true;
        this.hasSpeech = true;
        this.startedAt = now;
        this.lastActivityAt = now;
        return 'bargeIn';
      }
      return lasted > NO_SPEECH_RESTART_MS ? 'drop' : null;
    }
    if (vad.speechConfirmed) this.hasSpeech = true;
    if (this.hasSpeech && this.silence(moment) > this.window(moment)) return 'finish';
    // Also when nothing was heard: a service that writes at the end may still have a text.
    if (lasted > (this.hasSpeech ? MAX_UTTERANCE_MS : NO_SPEECH_RESTART_MS)) return 'finish';
    return this.isCueDue(moment) ? 'cue' : null;
  }

  private silence({ now, vad }: Moment): number {
    if (!vad.seen) return this.transcript ? now - this.lastActivityAt : 0;
    return vad.speaking || !vad.silenceSince ? 0 : now - vad.silenceSince;
  }

  private window({ vad, isBatch }: Moment): number {
    if (!vad.seen) return resolveSendWindowMs(this.transcript);
    return this.transcript || isBatch ? resolveVadSendWindowMs(this.transcript) : VAD_NO_TEXT_WAIT_MS;
  }

  private isCueDue({ now, vad }: Moment): boolean {
    if (!this.canTalkOver || !vad.speechConfirmed) return false;
    const isDue = this.nextCueAt > 0 && vad.speaking && now >= this.nextCueAt;
    if (isDue || !this.nextCueAt) {
      this.nextCueAt = now + BACKCHANNEL_AFTER_MS + this.random() * BACKCHANNEL_JITTER_MS;
    }
    return isDue;
  }

  /** When the user fell silent. */
  speechEnd({ now, vad }: Pick<Moment, 'now' | 'vad'>): number {
    if (!vad.seen) return this.lastActivityAt;
    return vad.speaking || !vad.silenceSince ? now : vad.silenceSince;
  }
}

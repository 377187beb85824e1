/*
 * Runs a voice call over the socket: it follows one utterance at a time, hands its finished text
 * to say and then listens again. News from the audio input arrives in hear, while a tick asks the
 * open utterance in follow what to do next. From the flags refresh derives the phase and publishes
 * it when it differs, and listenSoon holds the one timer that leads back to listen. After a wait
 * the code looks again at isOn, mayListen or the utterance, since the call may have moved on.
 */
import type { VoiceQuota } from '@/domain/socket/protocol';
import { phaseOf, type VoiceCallPhase } from '@/domain/voice/call';
import { Utterance } from '@/domain/voice/turnTaking';
import { voiceCallStartMs } from '@/domain/voice/voiceSessionId';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { obtainMicrophone } from '@/platform/obtainMicrophone';
import { soundThroughSilence } from '@/platform/soundPlayer';
import { websocketService } from '@/services/socket/websocketService';
import { playBackchannel, releaseBackchannel } from '@/services/voice/backchannel';
import { stopSpeaking } from '@/services/voice/speech';
import {
  beginVoiceTurn,
  discardVoiceTurn,
  flushVoiceTurn,
  markVoiceTurnTranscript,
} from '@/services/voice/voiceTurnTiming';
import { recordVoiceCallEnd } from '@/store/voice/voiceCallRecords';
import { useVoiceChatStore } from '@/store/voice/voiceChat';
import { createAudioRecorder } from './createAudioRecorder';
import type { StreamingVoiceState } from './liveSpeech';
import { canTalkOverReplies, createStreamingVoiceInput } from './streamingVoiceInput';

export interface SocketCallState {
  phase: VoiceCallPhase;
  isMicDenied: boolean;
  isMuted: boolean;
  quota: VoiceQuota | null;
  /** What the user is saying, and what they said last. */
  partialTranscript: string;
  lastTranscript: string;
}

export const NEW_CALL: SocketCallState = {
  phase: 'connecting',
  isMicDenied: false,
  isMuted: false,
  quota: null,
  partialTranscript: '',
  lastTranscript: '',
};

/** Why the call doesn't listen for the moment: nothing that is said then is sent. */
type Pause = 'photo' | 'picker';

const TICK_MS = 100;
const RELISTEN_DELAY_MS = 400;
const LONGEST_DELAY_MS = 10_000;

/**
 * A call with the assistant over the live connection. The microphone stays open; `Utterance` says when the user has
 * finished, and what they said goes into the chat, whose reply is read aloud there. An utterance is either finished,
 * which sends it, or dropped.
 */
export function createSocketCall(
  sessionId: string,
  say: (text: string) => void,
  publish: (change: Partial<SocketCallState>) => void,
  canTalkOver = canTalkOverReplies,
) {
  const input = createStreamingVoiceInput(createAudioRecorder(), hear);
  const pauses = new Set<Pause>();
  // The call's own copy, since publish only hands changes out and the code here has to read them
  // back.
  let state = NEW_CALL;
  let isOn = false;
  let isAiResponding = false;
  /** The open one. */
  let utterance: Utterance | null = null;
  /** The service writes it down. */
  let isListening = false;
  // Held from the question for the microphone until the start is settled. Without it the timer, a
  // tap and the end of a reply could open two utterances at once.
  let isStarting = false;
  let isFinishing = false;
  let hasRefused = false;
  let delay = RELISTEN_DELAY_MS;
  let timer: ReturnType<typeof clock.setTimeout>;

  const isSpeaking = () => useVoiceChatStore.getState().isSpeaking;
  const moment = () => ({
    now: clock.now(),
    vad: input.vadStateRef.current,
    isSpeaking: isSpeaking(),
    isBatch: input.isBatchMode(),
  });
  // Asked before a start and again after each wait in it, because a mute, a pause or the quota can
  // come in between.
  const mayListen = () =>
    isOn && !state.isMuted && !state.quota?.exhausted && pauses.size === 0 && isAppActive();

  function change(news: Partial<SocketCallState>): void {
    state = { ...state, ...news };
    publish(news);
  }

  function refresh(): void {
    const phase = phaseOf({
      isConnected: websocketService.isConnected(),
      isSpeaking: isSpeaking(),
      isListening,
      isTranscribing: isFinishing,
      isAiResponding,
    });
    // News that leaves the phase as it was, such as a new audio level, must not set the retry
    // timer back again and again.
    if (phase === state.phase) return;
    change({ phase });
    listenSoon();
  }

  /** Goes on listening after a while, and tries again for as long as it can't. */
  function listenSoon(): void {
    clock.clearTimeout(timer);
    if (!isOn) return;
    timer = clock.setTimeout(async () => {
      const { phase } = state;
      if (phase === 'idle' || (phase === 'speaking' && canTalkOver)) await listen();
      // Keeps the timer going for as long as nothing is open, so an obstacle that goes away
      // silently, such as a renewed quota, is noticed within one wait.
      if (!utterance) listenSoon();
    }, delay);
  }

  async function listen(isAsked = false): Promise<void> {
    if (isAsked) delay = RELISTEN_DELAY_MS;
    if (utterance || isStarting || isFinishing) return;
    // When the time ran out an utterance may still have been open, so the microphone is closed
    // here, at the next attempt.
    if (state.quota?.exhausted) input.stopContinuousRecorder();
    if (!mayListen()) return;
    isStarting = true;
    try {
      // Who has refused once is only asked again when they want to speak.
      const isMicDenied = !(await obtainMicrophone(isAsked || !hasRefused));
      hasRefused = isMicDenied;
      if (!mayListen()) return;
      if (isMicDenied !== state.isMicDenied) change({ isMicDenied });
      if (isMicDenied) return;
      await open();
    } finally {
      isStarting = false;
      if (!utterance) listenSoon();
    }
  }

  async function open(): Promise<void> {
    if (!canTalkOver) stopSpeaking();
    const own = new Utterance(clock.now(), canTalkOver);
    // Set before the first wait, so that whoever drops it during the start is noticed by the
    // comparison below.
    utterance = own;
    change({ partialTranscript: '' });
    const hasBegun = (await input.startContinuousRecorder()) && (await input.beginUtterance());
    if (hasBegun && utterance === own && mayListen()) return;
    if (hasBegun) input.cancelUtterance();
    if (utterance === own) utterance = null;
    // A start that was overtaken, or that is no longer allowed, isn't the service's failure and
    // mustn't lengthen the wait.
    if (hasBegun || !mayListen()) return;
    slowDown();
    console.warn('[VoiceConversationModal] Failed to start listening, will retry while idle');
  }

  /** A service in trouble isn't asked again and again by everybody who calls. */
  function slowDown(): void {
    // From 400 ms the waits go 800, 1600, 3200, 6400 and then 10000, where doubling would give
    // 12800.
    delay = Math.min(2 * delay, LONGEST_DELAY_MS);
  }

  function hear(news: Partial<StreamingVoiceState>): void {
    const { partialTranscript = '', streamingAudioLevel = 0, error, isStreamingActive } = news;
    utterance?.hearLevel(streamingAudioLevel, clock.now());
    if (isListening && utterance?.hearText(partialTranscript, moment())) {
      delay = RELISTEN_DELAY_MS;
      change({ partialTranscript });
    }
    if (isStreamingActive !== undefined) isListening = isStreamingActive;
    // Only an error in a running transcription is dealt with here. A start that fails is slowed
    // down in open, so it isn't counted twice.
    if (error && isListening) {
      slowDown();
      drop();
    }
    refresh();
  }

  /** Nobody gets to know what was said. */
  function drop(): void {
    if (!utterance) return;
    // Cleared before cancelling, so news that the cancelling brings to hear finds no utterance to
    // add to.
    utterance = null;
    input.cancelUtterance();
    if (state.partialTranscript) change({ partialTranscript: '' });
    listenSoon();
  }

  function stopListening(): void {
    drop();
    input.stopContinuousRecorder();
  }

  async function finish(): Promise<void> {
    const own = utterance;
    if (!own || !isListening || isFinishing) return;
    // Raised before the utterance is let go, so listen can't open another while the text is
    // awaited. From here on drop finds nothing to cancel, and a pause or a mute no longer holds
    // the sentence back.
    isFinishing = true;
    utterance = null;
    delay = RELISTEN_DELAY_MS;
    // Shows what has been heard so far; the service's final text replaces it below if there is
    // any.
    if (own.transcript) change({ lastTranscript: own.transcript });
    if (own.hasSpeech) beginVoiceTurn(sessionId, own.speechEnd(moment()));
    const said = await input.endUtterance();
    if (isOn && said) {
      change({ lastTranscript: said });
      markVoiceTurnTranscript(said.length);
      say(said);
    } else if (isOn) discardVoiceTurn();
    isFinishing = false;
    refresh();
  }

  function follow(): void {
    if (!utterance || !isListening) return;
    const step = utterance.step(moment());
    // Stopping the reply leads straight to followSpeaking, which leaves the utterance alone
    // because it counts as a barge-in by then.
    if (step === 'bargeIn') stopSpeaking();
    if (step === 'cue') playBackchannel();
    if (step === 'finish') void finish();
    if (step === 'drop') drop();
  }

  function followSpeaking(speaks: boolean): void {
    // What was heard during a reply may be the reply.
    const heardReply = !speaks && canTalkOver && utterance && !utterance.isBargeIn;
    if (heardReply) drop();
    refresh();
    // Listens at once instead of after the usual wait, as the user is likely to answer right when
    // the reply ends.
    if (heardReply) void listen();
  }

  function applyQuota(quota: VoiceQuota): void {
    change({ quota });
    // Whoever is in mid-sentence may still end it.
    if (quota.exhausted && utterance && !utterance.hasSpeech) drop();
  }

  async function beginSession(): Promise<void> {
    const { success, quota } = await websocketService.startVoiceSession();
    if (isOn && success && quota) applyQuota(quota);
  }

  function followConnection(isConnected: boolean): void {
    if (isConnected) void beginSession();
    else stopListening();
    refresh();
  }

  function followApp(isActive: boolean): void {
    // A phone call comes in, say: what is said there is not for the assistant.
    if (!isActive) stopListening();
    delay = RELISTEN_DELAY_MS;
    refresh();
    listenSoon();
  }

  return {
    /** Returns what ends the call. */
    begin(): () => void {
      isOn = true;
      useVoiceChatStore.getState().setEnabled(true);
      soundThroughSilence().catch(() => undefined);
      const watch = clock.setInterval(follow, TICK_MS);
      const ends = [
        useVoiceChatStore.subscribe((now, before) => {
          if (now.isSpeaking !== before.isSpeaking) followSpeaking(now.isSpeaking);
        }),
        websocketService.onVoiceQuota(applyQuota),
        websocketService.onConnectionChange(followConnection),
        onAppStateChange(followApp),
      ];
      if (websocketService.isConnected()) void beginSession();
      else websocketService.connect();
      refresh();
      listenSoon();

      return () => {
        // Comes first, so that a text still being written down isn't sent and no timer is set
        // again. The listeners go before stopSpeaking, or the end of the speech would be followed
        // like any other.
        isOn = false;
        utterance = null;
        clock.clearInterval(watch);
        clock.clearTimeout(timer);
        for (const end of ends) end();
        input.release();
        stopSpeaking();
        flushVoiceTurn();
        useVoiceChatStore.getState().setEnabled(false);
        releaseBackchannel();
        const endedAt = clock.now();
        recordVoiceCallEnd(sessionId, endedAt);
        const startedAt = voiceCallStartMs(sessionId);
        // The session is ended even when its id yields no start time; only the summary is left out
        // then.
        const summary = startedAt ? { voiceSessionId: sessionId, startedAt, endedAt } : undefined;
        websocketService.endVoiceSession(summary);
      };
    },

    setAiResponding(responds: boolean): void {
      isAiResponding = responds;
      refresh();
    },

    isOn: () => isOn,

    /** Stops listening until `resume` takes the same reason back; false when it has stopped for that already. */
    pause(reason: Pause): boolean {
      const isNew = !pauses.has(reason);
      pauses.add(reason);
      // Drops the sentence but leaves the microphone open, so that listening can resume without
      // opening it anew.
      drop();
      return isNew;
    },

    resume(reason: Pause): void {
      // Another reason may remain in the set, and then mayListen keeps refusing until that one is
      // taken back too.
      pauses.delete(reason);
      delay = RELISTEN_DELAY_MS;
      listenSoon();
    },

    toggleMute(): void {
      change({ isMuted: !state.isMuted });
      if (state.isMuted) drop();
      else if (state.phase === 'idle') void listen(true);
    },

    /** A tap on the companion's picture. */
    tap(): void {
      // Read once, because stopSpeaking changes the phase while this runs, and the last condition
      // has to judge by the phase that was tapped.
      const { phase } = state;
      if (phase === 'listening') void finish();
      if (phase === 'connecting') websocketService.connect();
      if (phase === 'speaking') stopSpeaking();
      if (phase === 'speaking' || phase === 'idle') void listen(true);
    },
  };
}

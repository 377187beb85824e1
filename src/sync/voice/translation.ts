import {
  type AutoPlayMode,
  isOfLanguages,
  isOneLanguage,
  type TranslatorEvent,
  type TranslatorLanguages,
  type TranslatorTurn,
} from '@/domain/voice/translation';
import { defaultTtsVoice } from '@/domain/voice/ttsVoice';
import type { MessageKey } from '@/i18n';
import { clock } from '@/platform/clock';
import { obtainMicrophone } from '@/platform/obtainMicrophone';
import { withoutAddress } from '@/services/voice/joinRoom';
import { playSpeechClip, stopSpeaking, synthesizeSpeechInVoice } from '@/services/voice/speech';
import {
  requestTranslatorRoom,
  startTranslatorCall,
  type TranslatorCall,
} from '@/services/voice/translatorRoom';
import { cacheTurnAudio } from '@/services/voice/turnAudio';
import { useTranslatorStore } from '@/store/voice/translator';
import { addTranslation } from './translatorSessions';

export interface TranslationState {
  status: 'idle' | 'connecting' | 'live' | 'stopping';
  liveSince: number | null;
  /** Somebody speaks. */
  isHearing: boolean;
  /** Sentences that are still being understood. */
  live: { id: string; text: string }[];
  /** The sentence that is read aloud. */
  playingId: string | null;
  error: MessageKey | null;
}

const ENDED = {
  status: 'idle',
  liveSince: null,
  isHearing: false,
  live: [],
  playingId: null,
} satisfies Partial<TranslationState>;

export const NO_TRANSLATION: TranslationState = { ...ENDED, error: null };

/** The translator between two people who share a phone, as long as its screen is open. */
export function createTranslation(publish: (change: Partial<TranslationState>) => void) {
  let isOpen = true;
  /** Counts what was begun and ended: a room that is joined later than that is left at once. */
  let wishes = 0;
  /** Only the sentence that was tapped last is read aloud. */
  let taps = 0;
  let state = NO_TRANSLATION;
  let call: { room: TranslatorCall; languages: TranslatorLanguages } | null = null;

  function change(news: Partial<TranslationState>): void {
    if (!isOpen) return;
    state = { ...state, ...news };
    publish(news);
  }
  const fail = (error: MessageKey) => change({ status: 'idle', error });

  async function start(): Promise<void> {
    const { languages, autoPlay } = useTranslatorStore.getState();
    if (state.status !== 'idle') return;
    const wish = ++wishes;
    const isWanted = () => isOpen && wish === wishes;
    if (isOneLanguage(languages)) return fail('translator.error_same_language');
    change({ error: null, status: 'connecting' });
    taps++;
    stopSpeaking();
    const isAllowed = await obtainMicrophone();
    if (!isWanted()) return;
    if (!isAllowed) return fail('translator.error_mic');
    const room = await requestTranslatorRoom({ languages, autoPlay });
    if (!isWanted()) return;
    if (room.kind === 'forbidden') return fail('translator.error_forbidden');
    if (room.kind === 'unavailable') return fail('translator.error_connect');
    try {
      const joined = await startTranslatorCall(room, {
        onEvent: hear,
        onDisconnected() {
          call = null;
          change({ ...ENDED, error: 'translator.error_disconnected' });
        },
        isWanted,
      });
      if (!isWanted()) return void joined.hangUp();
      call = { room: joined, languages };
      change({ status: 'live', liveSince: clock.now() });
      // It may have been changed while the room was being joined.
      const { autoPlay: now } = useTranslatorStore.getState();
      if (now !== autoPlay) setAutoPlay(now);
    } catch (error) {
      if (!isWanted()) return;
      console.warn('[Translator] could not join:', withoutAddress(error));
      fail('translator.error_connect');
    }
  }

  function hear(event: TranslatorEvent): void {
    if (!isOpen) return;
    change(afterEvent(state.live, event));
    if (event.type !== 'turn') return;
    const { type: _, ...turn } = event;
    addTranslation(turn);
  }

  async function stop(): Promise<void> {
    wishes++;
    const { room } = call ?? {};
    if (!room) {
      if (state.status === 'connecting') change(ENDED);
      return;
    }
    call = null;
    change({ status: 'stopping' });
    await room.hangUp().catch(() => undefined);
    change(ENDED);
  }

  const setAutoPlay = (mode: AutoPlayMode) => void call?.room.setAutoPlay(mode).catch(() => undefined);

  return {
    start,
    stop,
    setAutoPlay,
    clearError: () => change({ error: null }),

    /** A tap on a sentence reads its translation aloud, or ends that. */
    async play(turn: TranslatorTurn): Promise<void> {
      if (call) {
        const { room, languages } = call;
        if (state.playingId === turn.id) {
          // Whether or not the translator says so: the next tap reads it again.
          change({ playingId: null });
          return room.stopPlaying().catch(() => undefined);
        }
        // The translator of this call doesn't speak other languages.
        if (!isOfLanguages(turn, languages)) return;
        return room.play(turn).catch(() => {
          // With a lost room, that is what counts.
          if (call) change({ error: 'translator.error_play' });
        });
      }
      const tap = ++taps;
      const sound =
        (await cacheTurnAudio(turn)) ??
        (await synthesizeSpeechInVoice(turn.translation, defaultTtsVoice(turn.to)));
      // Meanwhile people may talk again, who would be translated together with it.
      if (!isOpen || call || tap !== taps) return;
      if (sound) playSpeechClip(sound);
      else change({ error: 'translator.error_play' });
    },

    leave(): void {
      isOpen = false;
      void call?.room.hangUp();
      call = null;
      stopSpeaking();
    },
  };
}

/** What an event of the translator changes. */
function afterEvent(live: TranslationState['live'], event: TranslatorEvent): Partial<TranslationState> {
  if (event.type === 'hearing') return { isHearing: event.on };
  if (event.type === 'playing') return { playingId: event.id };
  const { id } = event;
  const isKnown = live.some((item) => item.id === id);
  switch (event.type) {
    case 'pending':
      return isKnown ? {} : { live: [...live, { id, text: '' }] };
    case 'partial': {
      const item = { id, text: event.text };
      return { live: isKnown ? live.map((one) => (one.id === id ? item : one)) : [...live, item] };
    }
    default: {
      const others = live.filter((item) => item.id !== id);
      return { live: others, ...(event.type === 'failed' && { error: 'translator.error_translate' }) };
    }
  }
}

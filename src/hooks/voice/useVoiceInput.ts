import {
  type Dispatch,
  type SetStateAction,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { withTranscript, withWholeTranscript } from '@/domain/voice/transcript';
import { onAppStateChange } from '@/platform/appState';
import { clock, endsWithin } from '@/platform/clock';
import { recordVoice, type VoiceRecording } from '@/platform/recordVoice';
import { transcribeAudio, transcribeAudioChunks } from '@/services/voice/transcription';
import { useSettingsStore } from '@/store/shell/settings';
import { useMicrophonePermission } from './useMicrophonePermission';
import { useRecordingLevel } from './useRecordingLevel';
import { useStreamingVoiceInput } from './useStreamingVoiceInput';
import { useTooShortHint } from './useTooShortHint';

interface VoiceInputOptions {
  /** Never sends speech while it is spoken. */
  forceBatch?: boolean;
  /** The text outlives its screen: when that goes in the middle of a hold, what was said until then still counts. */
  isTextKept?: boolean;
}

/** The time from the press until its words stand in the text. Only one is handled at a time. */
interface Hold {
  isDown: boolean;
  since: number;
  /** What records it, once something does. */
  recording: VoiceRecording | 'stream' | null;
}

const SHORTEST_HOLD_MS = 1000;
/** On a dead line the service's answer would be awaited much longer than anybody waits with their finger down. */
const LONGEST_START_MS = 1500;

/**
 * Speaking into a text: what is said between press in and press out is added to it. Holds the microphone, its
 * permission and what goes wrong, and answers what a button needs to show. `components/voice` draws the voice, and has
 * the `VoiceNoteField` for the few sentences that a dialog asks for.
 */
export function useVoiceInput(
  setText: Dispatch<SetStateAction<string>>,
  { forceBatch = false, isTextKept = false }: VoiceInputOptions = {},
) {
  const { t, locale } = useLocalization();
  const toast = useToast();
  const { obtain, ...permission } = useMicrophonePermission();
  const streaming = useStreamingVoiceInput(isTextKept);
  const [recording, setRecording] = useState<Hold['recording']>(null);
  const [isTranscribing, setIsTranscribing] = useState(false);
  const fileLevel = useRecordingLevel(recording === 'stream' ? null : recording);
  const tooShort = useTooShortHint();
  const hold = useRef<Hold | null>(null);

  const isListening = recording !== null || streaming.isStreamingActive;
  const isVoiceBusy = isListening || isTranscribing;

  const dropHold = () => {
    hold.current = null;
    tooShort.show();
  };

  const handleVoicePressIn = async () => {
    if (permission.permissionStatus !== 'granted' || isVoiceBusy || hold.current) return;
    const own: Hold = { isDown: true, since: clock.now(), recording: null };
    hold.current = own;
    const { voiceTranscriptionMode } = useSettingsStore.getState().settings;
    if (!forceBatch && voiceTranscriptionMode === 'streaming' && streaming.isStreamingAvailable) {
      const start = streaming.startStreamingRecording();
      const hasStarted = (await endsWithin(LONGEST_START_MS, start)) && (await start);
      if (hasStarted && own.isDown) return begin(own, 'stream');
      streaming.cancelStreamingRecording();
      if (!hasStarted) console.log('[Voice] Streaming mode failed, falling back to legacy mode');
    }
    if (!own.isDown) return dropHold();
    own.since = clock.now();
    try {
      const file = await recordVoice();
      if (own.isDown) return begin(own, file);
      await file.discard();
      dropHold();
    } catch (error) {
      hold.current = null;
      toast.showError(t('chat.voice_error'), messageOf(error));
    }
  };

  const begin = (own: Hold, by: Hold['recording']) => {
    own.recording = by;
    setRecording(by);
  };

  const handleVoicePressOut = async () => {
    const own = hold.current;
    if (!own) return;
    own.isDown = false;
    // A recorder that is still starting finds the finger lifted.
    const { recording: by } = own;
    if (!by) return;
    own.recording = null;
    setRecording(null);
    if (clock.now() - own.since < SHORTEST_HOLD_MS) {
      if (by === 'stream') streaming.cancelStreamingRecording();
      else await by.discard();
      return dropHold();
    }
    setIsTranscribing(true);
    if (by === 'stream') await writeStream();
    else write(await understand(() => transcribeFile(by)));
    setIsTranscribing(false);
    hold.current = null;
  };

  const write = (said: string | null) => setText((text) => withTranscript(text, said));

  const writeStream = async () => {
    const beginning = await streaming.stopStreamingRecording();
    const ending = wholeStream();
    if (!beginning) return write(await ending);
    write(beginning);
    void ending.then((whole) => whole && setText((text) => withWholeTranscript(text, beginning, whole)));
  };

  const wholeStream = async () => {
    const { text, unheard } = await streaming.endOfRecording();
    if (!unheard) return text;
    // The connection was lost, say.
    return understand(() => transcribeAudioChunks(unheard, locale, transcriptionOptions()));
  };

  const transcribeFile = async (file: VoiceRecording) => {
    try {
      const uri = await file.stop();
      return uri && (await transcribeAudio(uri, locale, transcriptionOptions()));
    } finally {
      void file.discard();
    }
  };

  const understand = async (ask: () => Promise<string | null>) => {
    try {
      return await ask();
    } catch (error) {
      toast.showError(t('chat.transcribe_failed'), messageOf(error));
      return null;
    }
  };

  const endHold = useEffectEvent(handleVoicePressOut);
  useEffect(
    () =>
      // A call comes in, or the user goes elsewhere: the microphone hears nothing there.
      onAppStateChange((isActive) => {
        if (!isActive) void endHold();
      }),
    [],
  );
  const leave = useEffectEvent(() => {
    const { current } = hold;
    if (!current) return;
    if (isTextKept) return void handleVoicePressOut();
    current.isDown = false;
    if (current.recording && current.recording !== 'stream') void current.recording.discard();
    current.recording = null;
  });
  // Before the stream is let go, which happens in an ordinary effect.
  useLayoutEffect(() => () => leave(), []);

  return {
    ...permission,
    isListening,
    isTranscribing,
    isVoiceBusy,
    audioLevel: recording === 'stream' ? streaming.streamingAudioLevel : fileLevel,
    partialTranscript: streaming.partialTranscript,
    showTooShortHint: tooShort.isShown,
    handleVoiceButtonPress: () => {
      if (!isVoiceBusy) obtain();
    },
    handleVoicePressIn,
    handleVoicePressOut,
  };
}

const transcriptionOptions = () => {
  const { voiceEnablePunc, voiceEnableDdc } = useSettingsStore.getState().settings;
  return { enablePunc: voiceEnablePunc, enableDdc: voiceEnableDdc };
};

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

import * as speech from '@/services/voice/speech';
import { useVoiceChatStore } from '@/store/voice/voiceChat';

/** What reads replies aloud in a voice chat; null while there is none. */
export const activeSpeaker = () => (useVoiceChatStore.getState().enabled ? speech : null);

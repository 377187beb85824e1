/*
 * Reads voice and tone from the settings at each call, so a change applies from the next request;
 * without a tone it's 'warm'.
 */
import { resolveTtsVoice } from '@/domain/voice/ttsVoice';
import { i18n } from '@/i18n';
import { useSettingsStore } from '@/store/shell/settings';

export interface SpeechPreferences {
  voice: string;
  tone: string;
}

export function getSpeechPreferences(): SpeechPreferences {
  const { ttsVoice, ttsTone } = useSettingsStore.getState().settings;
  return { voice: resolveTtsVoice(ttsVoice, i18n.locale), tone: ttsTone ?? 'warm' };
}

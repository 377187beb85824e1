import type { TtsVoiceCatalog } from '@/domain/voice/ttsVoices';
import { apiClient } from '@/services/http/apiClient';

const catalogs = new Map<string, TtsVoiceCatalog>();

/** The voices for a language of the app. */
export async function fetchTtsVoices(locale: string): Promise<TtsVoiceCatalog> {
  const { data } = await apiClient.get<Partial<TtsVoiceCatalog>>('/api/ai/tts/voices', {
    params: { locale },
  });
  const { defaultVoice = '', voices = [], quota } = data;
  const catalog = { defaultVoice, voices, quota };
  catalogs.set(locale, catalog);
  return catalog;
}

/** What was fetched last. */
export const getCachedTtsVoices = (locale: string): TtsVoiceCatalog | undefined => catalogs.get(locale);

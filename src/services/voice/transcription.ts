import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { appendFile } from '@/platform/localFile';
import { apiClient } from '@/services/http/apiClient';
import { isUsedUp, USED_UP } from './usedUp';

interface TranscriptionOptions {
  /** Adds punctuation. */
  enablePunc: boolean;
  /** Leaves out what people say while they think. */
  enableDdc: boolean;
}

/** The text of a recording. Whatever goes wrong, it fails with a text that can be shown. */
export const transcribeAudio = (
  uri: string,
  language?: string,
  options?: TranscriptionOptions,
): Promise<string> =>
  understood('[AudioApi] Transcription error:', async () => {
    const form = new FormData();
    await appendFile(form, 'audio', { uri, name: `recording-${clock.now()}.m4a`, type: 'audio/mp4' });
    if (language) form.append('language', language);
    for (const [name, value] of Object.entries(options ?? {})) form.append(name, String(value));
    const headers = { 'Content-Type': 'multipart/form-data' };
    return apiClient.post<Understood>('/api/ai/transcribe', form, { headers, timeout: 60_000 });
  });

/** The same for chunks of 100 ms that were recorded already. */
export const transcribeAudioChunks = (
  chunks: string[],
  language: string,
  options?: TranscriptionOptions,
): Promise<string> =>
  understood('[AudioApi] Chunk transcription error:', () =>
    apiClient.post<Understood>(
      '/api/ai/transcribe-chunks',
      { chunks, language, ...options },
      { timeout: 120_000 },
    ),
  );

interface Understood {
  success?: boolean;
  text?: string;
  error?: string;
}

async function understood(log: string, ask: () => Promise<{ data: Understood }>): Promise<string> {
  try {
    const { success, text, error } = (await ask()).data;
    if (!success) throw new Error(error || i18n.t('errors.api.request_failed'));
    return text ?? '';
  } catch (error) {
    console.error(log, error instanceof Error ? error.message : error);
    throw new Error(i18n.t(isUsedUp(error) ? USED_UP.title : 'errors.voice_recognition_failed'));
  }
}

/*
 * Keeps a tried voice apart from the saved one until the user decides. Opening clears the last
 * trial and loads the voices if there are none yet; a preview marks a voice and has the caller
 * play a sample. Confirming writes the tried voice to the settings, closing leaves them alone, and
 * both then tell the caller which voice stays.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { resolveTtsVoice } from '@/domain/voice/ttsVoice';
import type { TtsVoiceOption } from '@/domain/voice/ttsVoices';
import { useCompanionName } from '@/hooks/companion/useCompanionName';
import { fetchTtsVoices, getCachedTtsVoices } from '@/services/voice/ttsVoices';
import { useSetTtsVoice, useTtsVoice } from '@/store/shell/settings';

interface Options {
  /** Who holds the call, for the log. */
  owner: string;
  /** Has the voices there before somebody asks for them. */
  loadsAhead?: boolean;
  onPreview: (voice: string, sample: string) => void;
  /** The picker closes with the voice that the assistant keeps; null when none was tried. */
  onClosed: (voice: string | null) => void;
}

/** The choice of the assistant's voice during a call. */
export function useVoicePicker({ owner, loadsAhead, onPreview, onClosed }: Options) {
  const { t, locale } = useLocalization();
  const name = useCompanionName();
  const voice = resolveTtsVoice(useTtsVoice(), locale);
  const setVoice = useSetTtsVoice();
  const [catalog, setCatalog] = useState(() => getCachedTtsVoices(locale));
  const [loadFailed, setLoadFailed] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  // The voice tried since the picker was opened; null until the first preview.
  const [previewed, setPreviewed] = useState<string | null>(null);

  const load = async () => {
    setLoadFailed(false);
    try {
      // A failed load leaves the catalog as it was and only raises `loadFailed`, so opening
      // without a catalog or a retry asks again.
      setCatalog(await fetchTtsVoices(locale));
    } catch (error) {
      console.warn(`[${owner}] Failed to load voices:`, error instanceof Error ? error.message : error);
      setLoadFailed(true);
    }
  };
  const loadFirst = useEffectEvent(() => {
    if (loadsAhead) void load();
  });
  // Runs on mount only; the effect event lets it read `loadsAhead` without depending on it.
  useEffect(() => loadFirst(), []);

  const close = (kept: string) => {
    setIsOpen(false);
    setPreviewed(null);
    // `previewed` is still this render's value here, despite the reset above. After trying
    // `en_clara` and giving up, the caller gets `en_old`; with nothing tried it gets null.
    onClosed(previewed && kept);
  };
  return {
    voice,
    open(): void {
      if (!catalog) void load();
      setPreviewed(null);
      setIsOpen(true);
    },
    sheet: {
      visible: isOpen,
      voices: catalog?.voices,
      loadFailed,
      selectedVoice: previewed ?? voice,
      onPreview({ id }: TtsVoiceOption): void {
        setPreviewed(id);
        onPreview(id, t('chat.voice_picker_sample', { name }));
      },
      onConfirm(): void {
        if (previewed) setVoice(previewed);
        // `voice` still holds the old setting in this render, so the tried id is handed on
        // directly.
        close(previewed ?? voice);
      },
      onClose: () => close(voice),
      onRetry: () => void load(),
    },
  };
}

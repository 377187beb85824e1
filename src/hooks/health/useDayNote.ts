import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { changeCycleNote } from '@/sync/health/cycle';

interface Draft {
  date: string;
  text: string;
  /** The note on which it began. */
  before: string;
}

/**
 * The note of a day while somebody writes it. What other devices change meanwhile leaves the text alone, and whoever goes
 * elsewhere, be it to another screen or another app, finds it saved.
 */
export function useDayNote(date: string, saved: string) {
  const [draft, setDraft] = useState<Draft | null>(null);
  const latest = useRef<Draft | null>(null);
  const keep = useCallback((next: Draft | null) => {
    latest.current = next;
    setDraft(next);
  }, []);
  const save = useCallback(() => {
    const typed = latest.current;
    if (!typed) return;
    keep(null);
    changeCycleNote(typed.date, typed.text, typed.before);
  }, [keep]);
  useFocusEffect(useCallback(() => save, [save]));
  useEffect(() => onAppStateChange((isActive) => void (isActive || save())), [save]);

  const own = draft?.date === date ? draft : null;
  return {
    text: own?.text ?? saved,
    isChanged: !!own && own.text.trim() !== saved,
    type(text: string) {
      // The day has changed under what was written.
      if (latest.current?.date !== date) save();
      keep({ date, text, before: own?.before ?? saved });
    },
    save,
  };
}

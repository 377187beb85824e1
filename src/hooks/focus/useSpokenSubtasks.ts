import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { subtaskSpeechText } from '@/domain/focus/steps';
import type { Task } from '@/domain/tasks/task';
import { cacheSpeech, speakCached } from '@/services/voice/cachedSpeech';
import { stopSpeaking } from '@/services/voice/speech';
import { useVoiceChatStore } from '@/store/voice/voiceChat';

interface SpokenSubtasksOptions {
  isRunning: boolean;
  /** Of several focus screens only one speaks. */
  isActing: boolean;
  allSubtasks: Task[];
}

/** Reads each step aloud when it comes up while the timer runs. The task card says which one it shows. */
export function useSpokenSubtasks({ isRunning, isActing, allSubtasks }: SpokenSubtasksOptions) {
  const [displayed, setDisplayed] = useState<Task | null>(null);
  const lastSpokenId = useRef<number | null>(null);
  const isDue = isRunning && isActing;
  const displayedId = displayed?.id;

  const speak = useEffectEvent(() => {
    if (!displayed || displayed.id === lastSpokenId.current) return;
    lastSpokenId.current = displayed.id;
    void speakCached(subtaskSpeechText(displayed));
  });
  useEffect(() => {
    if (!isDue || displayedId === undefined) return;
    if (!useVoiceChatStore.getState().isSpeaking) return speak();
    // Whoever is speaking finishes first.
    return useVoiceChatStore.subscribe(({ isSpeaking }) => {
      if (!isSpeaking) speak();
    });
  }, [isDue, displayedId]);

  useEffect(() => {
    if (!isDue) return;
    for (const subtask of allSubtasks) {
      if (subtask.status !== 'COMPLETED') void cacheSpeech(subtaskSpeechText(subtask));
    }
  }, [isDue, allSubtasks]);

  useEffect(() => stopSpeaking, []);

  return {
    onDisplaySubtaskChange: setDisplayed,
    onSpeakSubtask: (subtask: Task) => void speakCached(subtaskSpeechText(subtask)),
  };
}

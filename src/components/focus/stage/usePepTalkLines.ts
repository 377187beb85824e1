import { useEffect, useMemo, useState } from 'react';
import { lineDurationMs, splitPepTalk } from '@/domain/focus/pepTalkLines';
import { clock } from '@/platform/clock';

export interface ShownLine {
  text: string;
  index: number;
}

/** Goes through a pep talk line by line and stays at the last one. */
export function usePepTalkLines(
  text: string,
  taskTitle: string,
): { line: ShownLine | null; restart: () => void } {
  const lines = useMemo(() => splitPepTalk(text, taskTitle), [text, taskTitle]);
  const [place, setPlace] = useState({ lines, index: 0 });
  if (place.lines !== lines) setPlace({ lines, index: 0 });
  const index = place.lines === lines ? place.index : 0;
  useEffect(() => {
    const line = lines[index];
    if (line === undefined || index === lines.length - 1) return;
    const timer = clock.setTimeout(() => setPlace({ lines, index: index + 1 }), lineDurationMs(line));
    return () => clock.clearTimeout(timer);
  }, [lines, index]);
  const shown = lines[index];
  return {
    line: shown === undefined ? null : { text: shown, index },
    restart: () => setPlace({ lines, index: 0 }),
  };
}

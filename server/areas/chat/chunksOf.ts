import type { TimedEvent } from './assistantTypes';

const words = new Intl.Segmenter(undefined, { granularity: 'word' });
/** Long replies come in larger pieces, so that none takes much longer than ten seconds. */
const MOST_CHUNKS = 200;

/** A reply as it is written: a few words at a time, never half a character. */
export function chunksOf(text: string): TimedEvent[] {
  const size = Math.max(6, text.length / MOST_CHUNKS);
  const events: TimedEvent[] = [];
  let content = '';
  let accumulated = '';
  for (const { segment, index } of words.segment(text)) {
    content += segment;
    const isLast = index + segment.length === text.length;
    if (content.length < size && !isLast) continue;
    accumulated += content;
    events.push({ after: events.length ? 45 : 250, event: { type: 'chunk', content, accumulated } });
    content = '';
  }
  return events;
}

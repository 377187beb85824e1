import { figureText } from '../answers/figureText';
import type { Answer } from '../assistantTypes';
import { line } from './tasks/tellTasks';

const MOST_ROWS = 10;

/** A number, and below it what was counted. */
export function figureAnswer(
  tool: string,
  figure: string | number,
  name: string,
  when?: string,
  counted: { title: string }[] = [],
): Answer {
  const rows = counted.slice(0, MOST_ROWS).map((one) => line(one));
  const text = [figureText(figure, name, when), ...(rows.length ? ['', ...rows] : [])].join('\n');
  return { text, tools: [{ name: tool, kind: 'read', ms: 300 }] };
}

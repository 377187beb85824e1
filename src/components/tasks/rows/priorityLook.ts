import type { ClassicGlyph } from '@/components/ui/glyphs';
import { PRIORITY_CONFIG, type TaskPriority } from '@/domain/tasks/task';

const GLYPHS: Record<TaskPriority, ClassicGlyph> = {
  URGENT: 'exclamation-triangle',
  HIGH: 'arrow-up',
  MEDIUM: 'minus',
  LOW: 'arrow-down',
};

/** A priority's sign, name and colour; one that this app doesn't know looks like a medium one. */
export function priorityLook(priority: TaskPriority) {
  const known = Object.hasOwn(GLYPHS, priority) ? priority : 'MEDIUM';
  return { icon: GLYPHS[known], ...PRIORITY_CONFIG[known] };
}

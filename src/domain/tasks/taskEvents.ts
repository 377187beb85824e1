import { eventBus } from '@/domain/records/eventBus';
import type { Task, TaskStatus } from './task';

/** "user": a change made on this device, already in its stores. "sync": a state that the service confirmed or sent. */
type TaskEventSource = 'user' | 'sync';

interface TaskEvents {
  'task:created': { task: Task; source: TaskEventSource };
  'task:updated': { task: Task; previousTask?: Task; source: TaskEventSource };
  'task:deleted': { taskId: number; source: TaskEventSource };
  /** Of its own, so that nobody who follows edits takes a tick for one. */
  'task:status': { taskId: number; status: TaskStatus; previousStatus?: TaskStatus };
}

/** Tells the parts of the app that keep tasks of their own what happens to tasks. */
export const taskEventEmitter = eventBus<TaskEvents>('TaskEvents');

const { emit } = taskEventEmitter;

export function emitTaskCreated(task: Task, source: TaskEventSource): void {
  emit('task:created', { task, source });
}

export function emitTaskUpdated(task: Task, previousTask: Task | undefined, source: TaskEventSource): void {
  emit('task:updated', { task, previousTask, source });
}

export function emitTaskDeleted(taskId: number, source: TaskEventSource): void {
  emit('task:deleted', { taskId, source });
}

export function emitTaskStatusChanged(taskId: number, status: TaskStatus, previousStatus?: TaskStatus): void {
  emit('task:status', { taskId, status, previousStatus });
}

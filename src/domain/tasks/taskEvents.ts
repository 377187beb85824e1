import type { Task, TaskStatus } from './task';

/** "user": a change made on this device, already in its stores. "sync": a state that the service confirmed or sent. */
export type TaskEventSource = 'user' | 'sync';

export interface TaskEvents {
  'task:created': { task: Task; source: TaskEventSource };
  'task:updated': { task: Task; previousTask?: Task; source: TaskEventSource };
  'task:deleted': { taskId: number; source: TaskEventSource };
  /** Of its own, so that nobody who follows edits takes a tick for one. */
  'task:status': { taskId: number; status: TaskStatus; previousStatus?: TaskStatus };
}

type Handler<Name extends keyof TaskEvents> = (event: TaskEvents[Name]) => void;

const handlers: { [Name in keyof TaskEvents]: Set<Handler<Name>> } = {
  'task:created': new Set(),
  'task:updated': new Set(),
  'task:deleted': new Set(),
  'task:status': new Set(),
};

/** Tells the parts of the app that keep tasks of their own what happens to tasks. */
export const taskEventEmitter = {
  /** Returns the function that removes the handler again. */
  on<Name extends keyof TaskEvents>(name: Name, handler: Handler<Name>): () => void {
    const ofName: Set<Handler<Name>> = handlers[name];
    ofName.add(handler);
    return () => {
      ofName.delete(handler);
    };
  },
};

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

/** A handler that fails keeps the event from nobody else. */
function emit<Name extends keyof TaskEvents>(name: Name, event: TaskEvents[Name]): void {
  for (const handler of [...handlers[name]] as Handler<Name>[]) {
    try {
      handler(event);
    } catch (error) {
      console.log(`[TaskEvents] A listener of ${name} failed:`, error);
    }
  }
}

import { useState } from 'react';
import type { Task } from '@/domain/tasks/task';
import { isRecurringInstance } from '@/domain/tasks/taskStatus';
import { DeleteTaskDialog } from './DeleteTaskDialog';

/** What a row's delete button does: it asks first, unless whoever deletes has a question of its own. */
export function useDeleteButton(task: Task, onDelete: ((taskId: number) => void) | undefined) {
  const [askedFor, setAskedFor] = useState<number | null>(null);
  const close = () => setAskedFor(null);
  return {
    pressDelete: () => {
      if (isRecurringInstance(task)) onDelete?.(task.id);
      else setAskedFor(task.id);
    },
    // Another task may have come into this row meanwhile.
    dialog:
      askedFor === task.id ? (
        <DeleteTaskDialog
          task={task}
          onCancel={close}
          onConfirm={() => {
            close();
            onDelete?.(task.id);
          }}
        />
      ) : null,
  };
}

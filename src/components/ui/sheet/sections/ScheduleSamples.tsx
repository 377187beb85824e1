/*
 * Opens the schedule editor on an empty task or on one that repeats weekly, and prints what it
 * saved. The saved change goes into the caption and not back into the task, so each opening starts
 * from the same sample.
 */
import { useState } from 'react';
import { type TaskScheduleChange, TaskScheduleEditorModal } from '@/components/tasks/schedule';
import { Caption, SampleGroup, SampleRow, ShowButton } from '../Sample';

/**
 * Months count from 0, so this is 31 May 2030 at nine local time, a Friday, which fits the rule
 * for Monday and Friday.
 */
const WEEKLY = {
  startAt: new Date(2030, 4, 31, 9).toISOString(),
  dueAt: null,
  reminders: [{ value: 10, unit: 'minutes', relative_to: 'start_at' }],
  rruleString: 'FREQ=WEEKLY;BYDAY=MO,FR',
} as const;

export function ScheduleSamples() {
  const [shown, setShown] = useState<'empty' | 'weekly' | null>(null);
  const [change, setChange] = useState<Partial<TaskScheduleChange> | null>(null);
  // Spreading false adds nothing, so the empty case keeps its nulls. The reminders are copied
  // because as const makes the array read-only.
  const task = {
    startAt: null,
    dueAt: null,
    ...(shown === 'weekly' && { ...WEEKLY, reminders: [...WEEKLY.reminders] }),
  };
  return (
    <SampleGroup title="When a task happens" from="@/components/tasks/schedule">
      <SampleRow>
        <ShowButton text="Nothing yet" onPress={() => setShown('empty')} />
        <ShowButton text="Every week" onPress={() => setShown('weekly')} />
        {change ? <Caption text={JSON.stringify(change)} /> : null}
      </SampleRow>
      {shown ? (
        <TaskScheduleEditorModal
          visible
          task={task}
          onClose={() => setShown(null)}
          onSave={(saved) => {
            setChange(saved);
            setShown(null);
          }}
        />
      ) : null}
    </SampleGroup>
  );
}

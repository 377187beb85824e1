import { useState } from 'react';
import { useHabitListStore } from '@/store/habits/habitList';
import { reorderHabits } from '@/sync/habits';

/** The time in which the user moves habits: nothing is saved before its end, and nothing that is as it was. */
export function useHabitReorder() {
  const [editMode, setEditMode] = useState(false);
  const [pendingOrder, setPendingOrder] = useState<number[] | null>(null);
  const finish = () => {
    setEditMode(false);
    setPendingOrder(null);
    const held = useHabitListStore.getState().habits.map(({ id }) => id);
    if (!pendingOrder || pendingOrder.join() === held.join()) return;
    reorderHabits(pendingOrder).catch((error) => console.log('[HabitsScreen] Order refused:', error));
  };
  return { editMode, enter: () => setEditMode(true), note: setPendingOrder, finish };
}

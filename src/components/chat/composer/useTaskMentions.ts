import { type Dispatch, type RefObject, type SetStateAction, useState } from 'react';
import type { NativeSyntheticEvent, TextInput, TextInputSelectionChangeEventData } from 'react-native';
import { moveCaret } from '@/components/ui/form';
import { type InsertedMention, insertMention, suggestTasks, typedMention } from '@/domain/chat/mentions';
import type { Task } from '@/domain/tasks/task';
import { useTaskListStore } from '@/store/tasks/taskList';

/** Offers the user's open tasks while they type one after an "@", and remembers which they chose. */
export function useTaskMentions(
  message: string,
  setMessage: Dispatch<SetStateAction<string>>,
  field: RefObject<TextInput | null>,
) {
  const [caret, setCaret] = useState(0);
  const [inserted, setInserted] = useState<InsertedMention[]>([]);
  const typed = typedMention(message, caret, inserted);
  const isTyping = typed !== null;
  const tasks = useTaskListStore((state) => (isTyping ? state.incompleteTasks : null));
  return {
    inserted,
    suggested: typed && tasks && suggestTasks(tasks, typed.query),
    insert(task: Task) {
      if (!typed) return;
      const next = insertMention(message, typed, task);
      setMessage(next.text);
      setCaret(next.caret);
      setInserted([...inserted, next.mention]);
      moveCaret(field, next.caret);
    },
    clear: () => setInserted([]),
    noteSelection: ({ nativeEvent }: NativeSyntheticEvent<TextInputSelectionChangeEventData>) =>
      setCaret(nativeEvent.selection.start),
  };
}

import { router } from 'expo-router';
import { createContext, type ReactNode, useContext } from 'react';
import { withReturnTo } from '@/components/ui/navigation';

interface TaskCreation {
  showTaskForm: () => void;
}

const TaskCreationContext = createContext<TaskCreation | null>(null);

const taskCreation: TaskCreation = {
  showTaskForm: () => router.push({ pathname: '/task-form', params: withReturnTo({}, '/(app)/(chat)/chat') }),
};

/** Lets every screen open the form for a new task. */
export function TaskCreationProvider({ children }: { children: ReactNode }) {
  return <TaskCreationContext value={taskCreation}>{children}</TaskCreationContext>;
}

export function useTaskCreation(): TaskCreation {
  const context = useContext(TaskCreationContext);
  if (!context) throw new Error('useTaskCreation must be used within a TaskCreationProvider');
  return context;
}

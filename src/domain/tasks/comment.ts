/** A note on a task or a habit that was finished. */
export interface Comment {
  /** Negative while the note exists only on this device. */
  id: number;
  taskId: number | null;
  habitId: number | null;
  /** What was finished. */
  subject: string;
  content: string;
  createdAt: string;
  updatedAt: string;
  task: { id: number; title: string } | null;
  habit: CommentHabit | null;
}

export interface CommentHabit {
  id: number;
  title: string;
  icon: string | null;
  color: string | null;
}

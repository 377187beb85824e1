import type { ClassicGlyph } from '@/components/ui/glyphs';
import type { FocusMode, FocusTask, TimerConfigs } from '@/domain/focus/focusRecords';
import type { Task } from '@/domain/tasks/task';
import type { FocusTimerState } from '@/store/focus/focusState';

/** What other areas give to the parts of the focus timer that they show, too. */

export interface FocusButtonProps {
  onPress(): void;
  /** Default 48; like icon and color only for the default variant. */
  size?: number;
  icon?: ClassicGlyph;
  color?: string;
  /** The two others are small round buttons for rows. */
  variant?: 'default' | 'accent' | 'subtle';
  /** What a screen reader calls it; left out, it starts to focus. */
  label?: string;
}

export interface FocusCompletionDialogProps {
  visible: boolean;
  /** "Skip", and the phone's back while nothing is written: words don't go by a slip of the finger. */
  onClose(): void;
  /** Gets the trimmed text, which is never empty. The host hides the dialog. */
  onSubmit(summary: string): void;
  /** The host is saving. */
  isLoading?: boolean;
  /** It goes by itself then, unless something is written here. */
  isAnsweredElsewhere?: boolean;
  title?: string;
  subtitle?: string;
  placeholder?: string;
  submitLabel?: string;
  /** Default true. */
  autoFocus?: boolean;
  /** A tap beside the card is a "Skip", too, while nothing is written. */
  dismissOnBackdrop?: boolean;
}

export interface CurrentTaskCardProps {
  task: FocusTask | null;
  /** The title of the task or habit. */
  focusTitle: string;
  /** The task as the list holds it. */
  fullTaskDetail: Task | null;
  /** The first open step. */
  currentSubtask: Task | null;
  allSubtasks: Task[];
  isRestoring: boolean;
  /** Leaves out the task's own row. */
  subtasksOnly?: boolean;
  focusColor: string;
  surfaceColor?: string;
  /** How long a ticked step stays before the next one comes. */
  autoAdvanceMs: number;
  roomy?: boolean;
  onDisplaySubtaskChange?(subtask: Task | null): void;
  onSpeakSubtask?(subtask: Task): void;
  /** A touch on the task's name; left out, that ticks it. */
  onPress?(): void;
  onSubtaskComplete?(id: number): void;
  onSubtaskUncomplete?(id: number): void;
  onTaskComplete?(): void;
}

export interface ZenClockProps extends ZenDialGestures {
  size: number;
  timerState: FocusTimerState;
  currentMode: FocusMode;
  isDark: boolean;
  textColor: string;
  secondaryTextColor: string;
  /** The unit after the minutes being set. */
  minutesLabel: string;
}

/** What the touches on the clock mean. */
export interface ZenDialGestures {
  onTap(): void;
  onHoldWhileActive?(): void;
  /** Gets seconds. */
  onPickDuration(seconds: number): void;
  /** The same for each step by which people without a finger on the dial set it: nobody has chosen to begin yet. */
  onStepDuration?(seconds: number): void;
  /** Shown above the dial while it is being set. */
  modeOptions?: { key: FocusMode; label: string }[];
  onPickMode?(mode: FocusMode): void;
}

export interface DurationPickerModalProps {
  visible: boolean;
  /** In seconds. */
  currentDuration: number;
  currentMode?: FocusMode;
  /** The modes to choose from; left out, there is no choice. */
  timerConfigs?: Partial<TimerConfigs>;
  /** Gets seconds, 0 for a countup; the host hides the picker. */
  onSelect(seconds: number): void;
  /** Comes before `onSelect`, when the mode differs. */
  onModeChange?(mode: FocusMode): void;
  onCancel(): void;
}

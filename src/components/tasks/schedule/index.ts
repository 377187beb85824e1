export { ReminderTag } from './ReminderTag';
export { TaskReminderSection, type TaskReminderSectionProps } from './TaskReminderSection';
export {
  type TaskScheduleChange,
  TaskScheduleEditorModal,
  type TaskScheduleEditorModalProps,
} from './TaskScheduleEditorModal';
export { TaskScheduleSection, type TaskScheduleSectionProps } from './TaskScheduleSection';

export { ReminderTag } from './ReminderTag';
export { TaskReminderSection } from './TaskReminderSection';
export {
  type TaskScheduleChange,
  TaskScheduleEditorModal,
} from './TaskScheduleEditorModal';
export { TaskScheduleSection } from './TaskScheduleSection';

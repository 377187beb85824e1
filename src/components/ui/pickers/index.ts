export { Calendar } from './Calendar';
export type { ClockColors } from './ClockFace';
export { ClockTimePicker } from './ClockTimePicker';
export { DateTimePickerModal, type DateTimePickerModalProps } from './DateTimePickerModal';

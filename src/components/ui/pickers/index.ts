export { Calendar } from './Calendar';
export { type ClockColors, ClockTimePicker } from './ClockTimePicker';
export { DateTimePickerModal, type DateTimePickerModalProps } from './DateTimePickerModal';

export { Calendar } from './Calendar';
export { ClockTimePicker } from './ClockTimePicker';
export { DateTimePickerModal, type DateTimePickerModalProps } from './DateTimePickerModal';

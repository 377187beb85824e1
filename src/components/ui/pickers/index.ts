export { Calendar, type CalendarProps } from './Calendar';
export { type ClockColors, ClockTimePicker, type ClockTimePickerProps } from './ClockTimePicker';
export { DateTimePickerModal, type DateTimePickerModalProps } from './DateTimePickerModal';

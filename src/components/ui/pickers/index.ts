export { type ClockColors, ClockTimePicker, type ClockTimePickerProps } from './ClockTimePicker';
export { DateTimePickerModal, type DateTimePickerModalProps } from './DateTimePickerModal';

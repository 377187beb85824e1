export interface ClockColors {
  text: string;
  textSecondary: string;
  accent: { blue: string };
  card: { border: string };
}

export interface ClockTimePickerProps {
  hour: number;
  minute: number;
  onHourChange: (hour: number) => void;
  onMinuteChange: (minute: number) => void;
  colors: ClockColors;
}

export function ClockTimePicker(_props: ClockTimePickerProps) {
  return null;
}

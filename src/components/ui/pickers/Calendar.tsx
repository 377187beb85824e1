import { MonthCalendar } from './MonthCalendar';

interface CalendarProps {
  /** The selected day; its time of day goes into every pick. */
  value: Date;
  onChange: (date: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Off, days outside the bounds can be chosen too. */
  disableOutOfRange?: boolean;
}

/** A month within a screen or dialog, always of the same height. Each tap is a choice. */
export function Calendar({
  value,
  onChange,
  minimumDate,
  maximumDate,
  disableOutOfRange = true,
}: CalendarProps) {
  const pick = (day: Date) =>
    onChange(
      new Date(day.getFullYear(), day.getMonth(), day.getDate(), value.getHours(), value.getMinutes()),
    );
  const bounds = disableOutOfRange ? { minimumDate, maximumDate } : {};
  return <MonthCalendar selection={value} onSelect={pick} hasSixRows {...bounds} />;
}

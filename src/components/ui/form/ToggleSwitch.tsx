import { Switch } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { useHabitPaper } from './useHabitPaper';

export interface ToggleSwitchProps {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
  /** Of its track when it is on; left out, the app's accent. */
  color?: string;
}

/** Turns something on or off. */
export function ToggleSwitch({ label, value, onChange, disabled, color }: ToggleSwitchProps) {
  const { colors } = useThemeContext();
  const { outline } = useHabitPaper();
  return (
    <Switch
      // A phone's switch knows no aria-label.
      accessibilityLabel={label}
      value={value}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ false: outline, true: color ?? colors.accent.blue }}
      thumbColor="#FFFFFF"
      {...{ activeThumbColor: '#FFFFFF' }}
    />
  );
}

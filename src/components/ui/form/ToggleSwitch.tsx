import { Switch } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { useHabitPaper } from './useHabitPaper';

export interface ToggleSwitchProps {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
}

/** Turns something on or off. */
export function ToggleSwitch({ label, value, onChange, disabled }: ToggleSwitchProps) {
  const { colors } = useThemeContext();
  const { outline } = useHabitPaper();
  return (
    <Switch
      aria-label={label}
      value={value}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ false: outline, true: colors.accent.blue }}
      thumbColor="#FFFFFF"
      {...{ activeThumbColor: '#FFFFFF' }}
    />
  );
}

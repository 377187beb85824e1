import { Switch } from 'react-native';
import { useFormColors } from './useFormColors';

interface ToggleSwitchProps {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
  /** Of its track when it is on; left out, ink. */
  color?: string;
}

/** Turns something on or off. */
export function ToggleSwitch({ label, value, onChange, disabled, color }: ToggleSwitchProps) {
  const { ink, outline } = useFormColors();
  return (
    <Switch
      // A phone's switch knows no aria-label.
      accessibilityLabel={label}
      value={value}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ false: outline, true: color ?? ink }}
      thumbColor="#FFFFFF"
      {...{ activeThumbColor: '#FFFFFF' }}
    />
  );
}

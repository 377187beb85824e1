import { Switch } from 'react-native';
import { useThemeContext, withAlpha } from '@/components/ui/theme';

interface Props {
  /** What a screen reader calls it. */
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
}

/** For the right side of a row that is on or off. */
export function SettingsSwitch({ label, value, onChange, disabled }: Props) {
  const { colors } = useThemeContext();
  return (
    <Switch
      // A phone's switch knows no aria-label.
      accessibilityLabel={label}
      value={value}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ false: withAlpha(colors.text, 0x1f), true: colors.button.ink }}
      thumbColor="#FFFFFF"
      {...{ activeThumbColor: '#FFFFFF' }}
    />
  );
}

import { Switch } from 'react-native';
import { useHabitPaper } from '@/components/ui/form';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

export function ReminderSwitch({ label, value, onChange }: Props) {
  const { colors } = useThemeContext();
  const { outline } = useHabitPaper();
  return (
    <Switch
      aria-label={label}
      value={value}
      onValueChange={onChange}
      trackColor={{ false: outline, true: colors.accent.blue }}
      thumbColor="#FFFFFF"
      {...{ activeThumbColor: '#FFFFFF' }}
    />
  );
}

import { Text } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { getEmojiFromIcon, habitDoodleFor } from '@/domain/vocabulary';
import { DoodleIcon } from './DoodleIcon';

interface HabitIconProps {
  /** The habit's stored icon. */
  icon?: string | null;
  size: number;
}

/** A habit's icon as a drawing; an emoji without one is shown as it is. */
export function HabitIcon({ icon, size }: HabitIconProps) {
  const { currentTheme } = useThemeContext();
  const doodle = habitDoodleFor(icon);
  if (doodle) return <DoodleIcon name={doodle} size={size} dark={currentTheme === 'dark'} />;
  return (
    <Text allowFontScaling={false} style={{ fontSize: size * 0.8, lineHeight: size, textAlign: 'center' }}>
      {getEmojiFromIcon(icon)}
    </Text>
  );
}

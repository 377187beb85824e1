import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { habitPaperStyles as styles } from './habitPaperStyles';
import { useHabitPaper } from './useHabitPaper';

interface HabitPaperSectionProps {
  title?: string;
  /** At the end of the title's row. */
  accessory?: ReactNode;
  children: ReactNode;
}

/** A titled card that holds a group of a form's fields. */
export function HabitPaperSection({ title, accessory, children }: HabitPaperSectionProps) {
  const { colors } = useThemeContext();
  const paper = useHabitPaper();
  return (
    <View style={styles.section}>
      {title ? (
        <View style={styles.titleRow}>
          <Text role="heading" style={[styles.title, { color: colors.textSecondary }]}>
            {title}
          </Text>
          {accessory}
        </View>
      ) : null}
      <View style={[styles.card, { backgroundColor: paper.card }]}>{children}</View>
    </View>
  );
}

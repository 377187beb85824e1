import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { formStyles as styles } from './formStyles';
import { useFormColors } from './useFormColors';

interface FormSectionProps {
  title?: string;
  /** At the end of the title's row. */
  accessory?: ReactNode;
  children: ReactNode;
}

/** A titled card that holds a group of a form's fields. */
export function FormSection({ title, accessory, children }: FormSectionProps) {
  const { colors } = useThemeContext();
  const paper = useFormColors();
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

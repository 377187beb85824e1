import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import type { SettingsRowProps } from './SettingsRow';
import { settingsScreenStyles as styles } from './settingsScreenStyles';

/** A card of rows under a small heading. Rows may come and go; the one that is last has no divider. */
export function SettingsSection({ title, children }: { title?: string; children: ReactNode }) {
  const { colors } = useThemeContext();
  const rows = Children.toArray(children);
  return (
    <View style={styles.section}>
      {title ? (
        <Text role="heading" style={[styles.sectionTitle, { color: colors.textSecondary }]}>
          {title}
        </Text>
      ) : null}
      <View style={[styles.card, { backgroundColor: colors.card.background }]}>
        {rows.map((row, index) =>
          isValidElement(row)
            ? cloneElement(row as ReactElement<SettingsRowProps>, { last: index === rows.length - 1 })
            : row,
        )}
      </View>
    </View>
  );
}

import { StyleSheet, Text, View } from 'react-native';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { THEME_PALETTES, useTheme } from '@/components/ui/theme';
import { dialogStyles } from './dialogTheme';
import { holdSigns } from './holdSigns';

/** What a dialog says: a drawing, a title and a few words. */
export function DialogMessage({
  doodle,
  title,
  message,
}: {
  doodle: DoodleName;
  title: string;
  message?: string;
}) {
  const { currentTheme } = useTheme();
  const colors = THEME_PALETTES[currentTheme];
  return (
    <View style={styles.body}>
      <DoodleIcon name={doodle} size={52} dark={currentTheme === 'dark'} />
      <Text role="heading" style={[dialogStyles.title, { color: colors.text }]}>
        {holdSigns(title)}
      </Text>
      {message ? (
        <Text style={[dialogStyles.message, { color: colors.textSecondary }]}>{holdSigns(message)}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center' } });

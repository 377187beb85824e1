import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { Translate } from '@/i18n';

interface Props {
  platform: string;
  subtitle?: string;
  /** At the right; it gets the device's name. */
  children: (name: string) => ReactNode;
  /** No divider below. The section sets it. */
  last?: boolean;
}

export function DeviceRow({ platform, subtitle, children, last }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const name = getPlatformDisplayName(platform, t);
  return (
    <View style={[styles.row, !last && [styles.divided, { borderBottomColor: colors.divider }]]}>
      <Glyph family="rounded" name={getDeviceIcon(platform)} size={22} color={colors.text} />
      <View style={styles.texts}>
        <Text style={[styles.name, { color: colors.text }]}>{name}</Text>
        {subtitle ? <Text style={[styles.subtitle, { color: colors.textSecondary }]}>{subtitle}</Text> : null}
      </View>
      {children(name)}
    </View>
  );
}

const ICONS: Readonly<Record<string, RoundedGlyph>> = {
  ios: 'logo-apple',
  android: 'logo-android',
  web: 'desktop-outline',
};

const getDeviceIcon = (platform: string): RoundedGlyph => ICONS[platform] ?? 'phone-portrait-outline';

function getPlatformDisplayName(platform: string, t: Translate): string {
  if (platform === 'ios') return 'iPhone';
  if (platform === 'android') return 'Android';
  return platform === 'web' ? t('smart_reminders.platforms.web') : platform;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 60,
    marginLeft: SPACE.l,
    paddingRight: SPACE.l,
    paddingVertical: 10,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: TEXT_SIZE.body },
  subtitle: { fontSize: TEXT_SIZE.small },
});

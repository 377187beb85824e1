import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ILLUSTRATION_BACKGROUND, Illustration, type Picture } from '@/components/ui/illustrations';
import { MOTION_DURATION } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';

/** What words and buttons need of a small phone's height. */
const BESIDE = 430;

/** What it is about, with a picture of it. */
export function PepTalkHeading({ taskTitle, coverImage }: { taskTitle: string; coverImage?: Picture }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { width, height } = useWindowDimensions();
  const side = Math.round(Math.min(400, width - 64, height * 0.4, Math.max(120, height - BESIDE)));
  const ground = currentTheme === 'dark' ? 'rgba(255,255,255,0.05)' : ILLUSTRATION_BACKGROUND;
  return (
    <View style={styles.heading}>
      {coverImage ? (
        <View style={[styles.frame, { width: side, height: side, backgroundColor: ground }]}>
          <Illustration picture={coverImage} style={styles.picture} fade={MOTION_DURATION.enter} />
        </View>
      ) : null}
      <Text style={[styles.small, { color: colors.textSecondary }]}>{t('focus.dialogs.pep_talk.title')}</Text>
      {taskTitle ? (
        <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
          {taskTitle}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 10, flexShrink: 1 },
  frame: { flexShrink: 1, borderRadius: 26, overflow: 'hidden', marginBottom: 12 },
  picture: { width: '100%', height: '100%' },
  small: { fontSize: 13, fontWeight: '500', letterSpacing: 1 },
  title: { maxWidth: '100%', fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center' },
});

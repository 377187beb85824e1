import { router } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

interface Props {
  loadingMore: boolean;
  hasMore: boolean;
  taskCount: number;
  onLoadMore: () => void;
  /** Leads to the repeating tasks that have ended. */
  showArchiveLink: boolean;
  /** A short list needs no word that it ends. */
  showEndMarker: boolean;
}

/** Below the last task: more of them, or that there are none. */
export function TaskListFooter({ showArchiveLink, ...props }: Props) {
  return (
    <View style={styles.footer}>
      <End {...props} />
      {showArchiveLink ? <ArchiveLink /> : null}
    </View>
  );
}

function End(props: Omit<Props, 'showArchiveLink'>) {
  const { loadingMore, hasMore, taskCount, onLoadMore, showEndMarker } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (loadingMore) {
    return (
      <View style={styles.line}>
        <Spinner size="small" color={colors.button.primary} />
        <Text style={[styles.quiet, { color: colors.textSecondary }]}>{t('tasks.filter.load_more')}</Text>
      </View>
    );
  }
  if (hasMore && taskCount > 0) {
    return (
      <Pressable
        role="button"
        onPress={onLoadMore}
        style={({ pressed }) => [
          styles.more,
          { backgroundColor: colors.card.background, borderColor: colors.card.border },
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.text, { color: colors.text }]}>
          {`${t('tasks.filter.load_more')} (${taskCount})`}
        </Text>
        <Glyph name="chevron-down" size={12} color={colors.textSecondary} />
      </Pressable>
    );
  }
  if (hasMore || taskCount === 0 || !showEndMarker) return null;
  const rule = <View style={[styles.rule, { backgroundColor: colors.card.border }]} />;
  return (
    <View style={styles.line}>
      {rule}
      <Text style={[styles.quiet, { color: colors.textSecondary }]}>{t('tasks.filter.end_of_list')}</Text>
      {rule}
    </View>
  );
}

function ArchiveLink() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={() => router.push('/recurring-task/archived')}
      style={({ pressed }) => [
        styles.archive,
        { backgroundColor: colors.card.background },
        pressed && styles.pressed,
      ]}
    >
      <Glyph name="archive" size={16} color={colors.textSecondary} />
      <Text style={[styles.text, styles.archiveText, { color: colors.text }]}>
        {t('recurring.view_archived_link')}
      </Text>
      <Glyph name="chevron-right" size={12} color={colors.textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: SPACE.l, gap: SPACE.l },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACE.m },
  rule: { width: 40, height: 1 },
  quiet: { fontSize: TEXT_SIZE.tiny },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: SPACE.xl,
    borderRadius: RADIUS.pill,
    borderWidth: 1,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.06)',
  },
  text: { fontSize: 14, fontWeight: '500' },
  archive: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 52,
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.small,
  },
  archiveText: { flex: 1 },
  pressed: { opacity: 0.7 },
});

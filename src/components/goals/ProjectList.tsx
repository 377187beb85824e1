import { FlashList } from '@shopify/flash-list';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Glyph } from '@/components/ui/glyphs';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { Project } from '@/domain/goals/project';

interface Props {
  projects: readonly Project[];
  loading: boolean;
  refreshing: boolean;
  onProjectPress: (project: Project) => void;
  onRefresh: () => void;
}

/** The user's projects, each a way to its page. */
export function ProjectList({ projects, loading, refreshing, onProjectPress, onRefresh }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const list = useKeyedList(projects, keyOf);
  const renderItem = ({ item }: { item: Project }) => (
    <Pressable
      accessibilityRole="button"
      onPress={() => onProjectPress(item)}
      style={({ pressed }) => [
        styles.project,
        { backgroundColor: colors.card.background },
        pressed && styles.pressed,
      ]}
    >
      <Glyph family="rounded" name="folder-outline" size={20} color={colors.textSecondary} />
      <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
        {item.title}
      </Text>
      <Glyph name="chevron-right" size={12} color={colors.textSecondary} />
    </Pressable>
  );
  return (
    <FlashList
      {...list}
      renderItem={renderItem}
      contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }]}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      ListEmptyComponent={
        loading ? (
          <ListLoading />
        ) : (
          <ScreenMessage
            doodle="book"
            title={t('projects.empty_title')}
            text={t('projects.empty_subtitle')}
          />
        )
      }
    />
  );
}

const keyOf = ({ id }: Project) => String(id);

const styles = StyleSheet.create({
  content: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  project: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 60,
    marginBottom: SPACE.s,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.m,
    borderRadius: RADIUS.small,
  },
  pressed: { opacity: 0.7 },
  title: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '500' },
});

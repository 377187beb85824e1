import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { GroupedRow } from '@/components/ui/list/GroupedRow';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { Page } from '@/domain/goals/page';
import { usePageConflicts } from '@/store/goals/pageConflicts';
import { purposeColor, purposeIcon, purposeLabelKey, statusLabelKey } from '../pageLook';
import { PageProgress, TrackedBadge } from './PageProgress';

interface Props {
  page: Page;
  isFirst: boolean;
  isLast: boolean;
  onPress: (page: Page) => void;
}

/** A page in the list of them. */
export const PageRow = memo(function PageRow({ page, isFirst, isLast, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const hasConflict = usePageConflicts(({ patches }) => page.id in patches);
  const { title, purpose, status, tracked } = page;
  const color = purposeColor(purpose, colors);
  return (
    <GroupedRow isFirst={isFirst} isLast={isLast}>
      <Pressable
        role="button"
        onPress={() => onPress(page)}
        style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
      >
        <View style={[styles.icon, { backgroundColor: withAlpha(color, 0x1a) }]}>
          <Glyph family="rounded" name={purposeIcon(purpose)} size={20} color={color} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
            {title}
          </Text>
          <View style={styles.meta}>
            <Text style={[styles.small, { color: colors.textSecondary }]}>
              {`${t(purposeLabelKey(purpose))} · ${t(statusLabelKey(status))}`}
            </Text>
            {tracked ? <TrackedBadge /> : null}
          </View>
          {hasConflict ? (
            <Text style={[styles.small, { color: colors.status.error }]}>{t('pages.conflict_title')}</Text>
          ) : null}
          <PageProgress page={page} />
        </View>
        <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
      </Pressable>
    </GroupedRow>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.m,
    ...FOCUS_INSIDE,
  },
  icon: {
    width: 40,
    height: 40,
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.button,
  },
  texts: { flex: 1, gap: SPACE.xs },
  title: { fontSize: TEXT_SIZE.field, lineHeight: 21, fontWeight: '600' },
  meta: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  small: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
});

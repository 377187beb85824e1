import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { PageItem, PagePatch } from '@/domain/goals/page';
import { setPageConflict, usePageConflicts } from '@/store/goals/pageConflicts';
import { keepMine } from '@/sync/goals/pages';

interface Props {
  pageId: number;
  items: readonly PageItem[];
}

/** Tells what the user had changed when somebody else was faster, and lets them choose. */
export function ConflictNote({ pageId, items }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const mine = usePageConflicts(({ patches }) => patches[pageId]);
  if (!mine) return null;
  const color = colors.status.warning;
  const lines = linesOf(mine, items);
  return (
    <View role="alert" style={[styles.note, { backgroundColor: withAlpha(color, 0x1f) }]}>
      <Text style={[styles.title, { color: colors.text }]}>{t('pages.conflict_title')}</Text>
      {lines.length > 0 ? (
        <Text selectable style={[styles.text, { color: colors.text }]}>
          {[t('pages.conflict_yours'), ...lines].join('\n')}
        </Text>
      ) : null}
      <View style={styles.choices}>
        <Choice text={t('pages.conflict_keep')} color={colors.tint} onPress={() => keepMine(pageId)} />
        <Choice
          text={t('pages.conflict_drop')}
          color={colors.textSecondary}
          onPress={() => setPageConflict(pageId, null)}
        />
      </View>
    </View>
  );
}

function Choice({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.choice, pressed && { opacity: 0.6 }]}
    >
      <Text style={[styles.choiceText, { color }]}>{text}</Text>
    </Pressable>
  );
}

/** The words in it; what was only switched says nothing by itself. */
function linesOf({ title, content, tasks = [] }: PagePatch, items: readonly PageItem[]): string[] {
  const points = tasks.flatMap(({ id, title, isDone, isRemoved }) => {
    const name = title ?? items.find((item) => item.id === id)?.title;
    return name ? `${isRemoved ? '✕' : isDone ? '✓' : '·'} ${name}` : [];
  });
  return [title, content, ...points].filter((line) => line !== undefined);
}

const styles = StyleSheet.create({
  note: { gap: SPACE.s, padding: SPACE.l, paddingBottom: SPACE.xs, borderRadius: RADIUS.card },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '700' },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 21 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.xl },
  choice: { minHeight: TOUCH_HEIGHT, justifyContent: 'center' },
  choiceText: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
});

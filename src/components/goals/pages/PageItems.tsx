import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { GroupedRow } from '@/components/ui/list/GroupedRow';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { newItemId, type PageItem, type PagePatch } from '@/domain/goals/page';
import { QuickAddRow } from '../QuickAddRow';

interface Props {
  items: readonly PageItem[];
  onChange: (changes: NonNullable<PagePatch['tasks']>) => void;
}

/** What is to be done on a page. */
export function PageItems({ items, onChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View>
      {items.map(({ id, title, isDone }, place) => (
        <GroupedRow key={id} isFirst={place === 0} isLast={false}>
          <View style={styles.row}>
            <Pressable
              role="checkbox"
              aria-checked={isDone}
              onPress={() => onChange([{ id, isDone: !isDone }])}
              style={({ pressed }) => [styles.main, pressed && { opacity: 0.6 }]}
            >
              <Glyph
                family="rounded"
                name={isDone ? 'checkmark-circle' : 'ellipse-outline'}
                size={22}
                color={isDone ? colors.status.success : colors.textSecondary}
              />
              <Text
                style={[
                  styles.text,
                  { color: isDone ? colors.textSecondary : colors.text },
                  isDone && styles.struck,
                ]}
              >
                {title}
              </Text>
            </Pressable>
            <Pressable
              role="button"
              aria-label={`${t('projects.remove')}: ${title}`}
              onPress={() => onChange([{ id, isRemoved: true }])}
              style={styles.remove}
            >
              <Glyph family="rounded" name="close" size={16} color={colors.textSecondary} />
            </Pressable>
          </View>
        </GroupedRow>
      ))}
      <GroupedRow isFirst={items.length === 0} isLast>
        <QuickAddRow
          placeholder={t('pages.add_item')}
          onAdd={(title) => onChange([{ id: newItemId(), title }])}
        />
      </GroupedRow>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.l,
    minHeight: 52,
    paddingVertical: SPACE.s,
    paddingLeft: SPACE.l,
    ...FOCUS_INSIDE,
  },
  text: { flex: 1, minWidth: 0, fontSize: TEXT_SIZE.field, lineHeight: 22 },
  struck: { textDecorationLine: 'line-through' },
  remove: { width: TOUCH_HEIGHT, height: TOUCH_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});

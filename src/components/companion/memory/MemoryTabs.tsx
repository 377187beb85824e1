import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { tabStop } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, RADIUS, SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import type { MemoryStats } from '@/domain/companion/knowledge';
import { countOf, MEMORY_TABS, type MemoryTab, TAB_ICONS, tabLabel } from './memoryTabs';

interface Props {
  chosen: MemoryTab;
  /** Null until it is known how much there is of each kind. */
  stats: MemoryStats | null;
  onChoose: (tab: MemoryTab) => void;
}

/** The kinds of memories, and how many of each the service has counted. */
export function MemoryTabs({ chosen, stats, onChoose }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <View role="tablist" style={styles.tabs}>
        {MEMORY_TABS.map((tab) => {
          const isChosen = tab === chosen;
          const color = isChosen ? colors.text : colors.textSecondary;
          return (
            <Pressable
              key={tab}
              role="tab"
              {...tabStop(isChosen)}
              aria-selected={isChosen}
              onPress={() => onChoose(tab)}
              style={({ pressed }) => [
                styles.tab,
                { borderColor: isChosen ? colors.text : colors.card.border },
                pressed && { opacity: 0.6 },
              ]}
            >
              <Glyph family="rounded" name={TAB_ICONS[tab]} size={15} color={color} />
              <Text style={[styles.label, { color }]}>{t(tabLabel(tab))}</Text>
              {stats ? <Text style={[styles.count, { color }]}>{countOf(stats, tab)}</Text> : null}
            </Pressable>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tabs: { flexDirection: 'row', gap: SPACE.s, paddingHorizontal: SCREEN_EDGE, paddingVertical: SPACE.s },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 38,
    paddingHorizontal: SPACE.m,
    borderWidth: 1,
    borderRadius: RADIUS.pill,
    ...FOCUS_INSIDE,
  },
  label: { fontSize: 14, fontWeight: '500' },
  count: { fontSize: 13, fontVariant: ['tabular-nums'] },
});

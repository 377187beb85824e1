import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { TAG_COLORS } from '@/domain/chat/quillbeamTagTable';
import type { AnchoredToggle } from './useAnchoredToggle';

interface ToolAccordionProps extends AnchoredToggle {
  toolCount: number;
  /** What the bot did, step by step. */
  children: ReactNode;
}

export function ToolAccordion({ toolCount, expanded, toggle, anchorRef, children }: ToolAccordionProps) {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const { background, border, text } = TAG_COLORS[currentTheme].green;
  return (
    <View ref={anchorRef} style={styles.column}>
      <Pressable
        role="button"
        aria-expanded={expanded}
        hitSlop={6}
        onPress={toggle}
        style={({ pressed }) => [
          styles.header,
          { backgroundColor: background, borderColor: border },
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.title, { color: text }]}>
          {t('chat.quillbeam_tags.used_tools', { count: toolCount })}
        </Text>
        <Text aria-hidden style={[styles.arrow, { color: text }]}>
          {expanded ? '▲' : '▼'}
        </Text>
      </Pressable>
      {expanded ? <View style={[styles.steps, { borderLeftColor: border }]}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 4 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 32,
    borderWidth: 1,
    borderRadius: 6,
    paddingHorizontal: 10,
    paddingVertical: 4,
  },
  pressed: { opacity: 0.7 },
  title: { flexShrink: 1, fontSize: 12, fontWeight: '600' },
  arrow: { fontSize: 10 },
  steps: { gap: 4, marginLeft: 8, paddingLeft: 8, borderLeftWidth: 1 },
});

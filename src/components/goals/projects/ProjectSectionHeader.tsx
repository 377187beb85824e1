import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { ProjectSection } from '@/domain/goals/projectSections';
import { categoryText } from '../goalTexts';

interface Props extends Pick<ProjectSection, 'title' | 'color' | 'category' | 'goalId'> {
  isFirst: boolean;
  onPress: (goalId: number) => void;
}

/** The goal that the projects under it serve. */
export const ProjectSectionHeader = memo(function ProjectSectionHeader(props: Props) {
  const { title, color, category, goalId, isFirst, onPress } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const content = (
    <>
      {category ? (
        <Text
          numberOfLines={1}
          style={[styles.badge, { color: ink(color), backgroundColor: withAlpha(color, 0x1a) }]}
        >
          {categoryText(category, t)}
        </Text>
      ) : null}
      <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
    </>
  );
  const place = [styles.header, isFirst && styles.first];
  if (goalId === null) {
    return (
      <View role="heading" style={place}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      onPress={() => onPress(goalId)}
      style={({ pressed }) => [place, pressed && { opacity: 0.6 }]}
    >
      {content}
      <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 44,
    marginTop: SPACE.m,
    paddingHorizontal: SPACE.xs,
  },
  first: { marginTop: 0 },
  badge: {
    flexShrink: 0,
    paddingVertical: 2,
    paddingHorizontal: SPACE.s,
    borderRadius: RADIUS.pill,
    overflow: 'hidden',
    fontSize: TEXT_SIZE.tiny,
    fontWeight: '600',
  },
  title: { flexShrink: 1, fontSize: TEXT_SIZE.field, fontWeight: '700' },
});

import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { UserMemory } from '@/domain/companion/knowledge';
import { formatNumericDate } from '@/domain/time/dateTexts';

interface Props {
  memory: UserMemory;
  /** Keeps its identity. */
  onOpen: (memory: UserMemory) => void;
}

const MOST_TAGS = 3;

export const MemoryRow = memo(function MemoryRow({ memory, onOpen }: Props) {
  const { locale } = useLocalization();
  const { colors } = useThemeContext();
  const { tags = [] } = memory;
  return (
    <Pressable
      role="button"
      onPress={() => onOpen(memory)}
      style={({ pressed }) => [
        styles.row,
        { borderBottomColor: colors.divider },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Text numberOfLines={4} style={[styles.text, { color: colors.text }]}>
        {wordsOf(memory)}
      </Text>
      <View style={styles.foot}>
        {tags.length > 0 ? (
          <Tags tags={tagsOf(memory).slice(0, MOST_TAGS)} more={tags.length - MOST_TAGS} />
        ) : null}
        <Text style={[styles.date, { color: colors.textSecondary }]}>
          {formatNumericDate(new Date(memory.sourceDate), locale)}
        </Text>
      </View>
    </Pressable>
  );
});

/** In the user's language, if the service has put it into that. */
export const wordsOf = ({ content, contentLocalized }: UserMemory): string => contentLocalized || content;

export const tagsOf = ({ tags = [], tagsLocalized }: UserMemory): string[] =>
  tagsLocalized?.length ? tagsLocalized : tags;

export function Tags({ tags, more = 0 }: { tags: string[]; more?: number }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.tags}>
      {tags.map((tag) => (
        <Text
          key={tag}
          style={[styles.tag, { color: colors.textSecondary, backgroundColor: withAlpha(colors.text, 0x0d) }]}
        >
          {tag}
        </Text>
      ))}
      {more > 0 ? <Text style={[styles.date, { color: colors.textSecondary }]}>+{more}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: SPACE.s, paddingVertical: SPACE.l, borderBottomWidth: StyleSheet.hairlineWidth },
  text: { fontSize: TEXT_SIZE.field, lineHeight: 23 },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACE.m },
  date: { marginLeft: 'auto', fontSize: TEXT_SIZE.small },
  tags: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  tag: {
    paddingHorizontal: SPACE.s,
    paddingVertical: 3,
    borderRadius: RADIUS.button,
    fontSize: TEXT_SIZE.small,
    overflow: 'hidden',
  },
});

import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GroupedRow, type RowPlace } from '@/components/ui/list/GroupedRow';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props extends RowPlace {
  picture?: ReactNode;
  title: string;
  /** What else there is to say; what is empty or false is left out. */
  details?: readonly (string | false | null | undefined)[];
  /** At the row's end. */
  children?: ReactNode;
  onPress: () => void;
}

/** A record in a `RecordListScreen`, where a few words say all of it. */
export function RecordRow({ isFirst, isLast, picture, title, details = [], children, onPress }: Props) {
  const { colors } = useThemeContext();
  const said = details.filter(Boolean).join(' · ');
  return (
    <GroupedRow isFirst={isFirst} isLast={isLast} lineFrom={picture ? undefined : SPACE.l}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
      >
        {picture}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
            {title}
          </Text>
          {said ? (
            <Text numberOfLines={2} style={[styles.details, { color: colors.textSecondary }]}>
              {said}
            </Text>
          ) : null}
        </View>
        {children}
      </Pressable>
    </GroupedRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 68,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.m,
    ...FOCUS_INSIDE,
  },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  details: { fontSize: TEXT_SIZE.small },
});

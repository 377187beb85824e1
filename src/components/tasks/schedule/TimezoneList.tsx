import { FlashList } from '@shopify/flash-list';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { pickedByPress } from '@/components/ui/keyboard';
import { useKeyedList } from '@/components/ui/list';
import { FOCUS_INSIDE, RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { getTimezoneOffset, isSameZone, TIMEZONE_OPTIONS } from '@/domain/time/timezones';

interface Props {
  value: string;
  onChange: (timeZone: string) => void;
}

const idOf = ({ id }: { id: string }) => id;

/** The zones that can be chosen, at the one in use. Each works out its offset when it comes into sight. */
export function TimezoneList({ value, onChange }: Props) {
  const { outline } = useFormColors();
  const list = useKeyedList(TIMEZONE_OPTIONS, idOf);
  const current = TIMEZONE_OPTIONS.findIndex(({ id }) => isSameZone(id, value));
  return (
    <View role="radiogroup" {...pickedByPress} style={[styles.list, { borderColor: outline }]}>
      <FlashList
        {...list}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        initialScrollIndex={Math.max(0, current)}
        extraData={value}
        renderItem={({ item }) => (
          <TimezoneRow
            id={item.id}
            isCurrent={isSameZone(item.id, value)}
            onPress={() => onChange(item.id)}
          />
        )}
      />
    </View>
  );
}

function TimezoneRow({ id, isCurrent, onPress }: { id: string; isCurrent: boolean; onPress: () => void }) {
  const { colors } = useThemeContext();
  const { blue } = colors.accent;
  const offset = getTimezoneOffset(id);
  return (
    <Pressable
      role="radio"
      aria-checked={isCurrent}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        isCurrent && { backgroundColor: withAlpha(blue, 0x18) },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Text numberOfLines={1} style={[styles.name, { color: isCurrent ? blue : colors.text }]}>
        {id}
      </Text>
      {offset ? <Text style={[styles.offset, { color: colors.textSecondary }]}>{offset}</Text> : null}
      {isCurrent ? <Glyph name="check" size={13} color={blue} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { height: 200, borderWidth: 1, borderRadius: RADIUS.small, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    height: 44,
    paddingHorizontal: SPACE.m,
    ...FOCUS_INSIDE,
  },
  name: { flex: 1, fontSize: 14 },
  offset: { fontSize: 13, fontVariant: ['tabular-nums'] },
});

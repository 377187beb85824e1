import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { tabStop } from '@/components/ui/keyboard';
import { RADIUS, SCREEN_EDGE, SPACE, sizeForWords, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useFormColors } from './useFormColors';

export interface Tile<Value> {
  value: Value;
  label: string;
  doodle?: DoodleName;
  /** In place of a drawing. */
  picture?: ReactNode;
}

interface Props<Value> {
  label: string;
  tiles: Tile<Value>[];
  /** None is chosen when no tile has it. */
  value: Value;
  onChange: (value: Value) => void;
  /** How many stand beside each other. */
  columns?: number;
  /** A tile that the user has left for another stays a little smaller. */
  shrinks?: boolean;
}

/** One of several things, each with its picture. */
export function TileGrid<Value extends string | number | null>({
  label,
  tiles,
  value,
  onChange,
  columns = 3,
  shrinks = false,
}: Props<Value>) {
  const [left, setLeft] = useState<Value[]>([]);
  const choose = (chosen: Value) => {
    if (shrinks) setLeft([...left, value].filter((one) => one !== chosen));
    onChange(chosen);
  };
  const { colors } = useThemeContext();
  const { isDark, well } = useFormColors();
  const { width } = useWindowDimensions();
  const room = (width - 2 * SCREEN_EDGE - 2 * SPACE.m) / columns - 4 * SPACE.xs - 2 * BORDER;
  const labels = tiles.map((tile) => tile.label);
  const fontSize = sizeForWords(labels, room, TEXT_SIZE.small, 10.5);
  const hasChoice = tiles.some((tile) => tile.value === value);
  return (
    <View role="radiogroup" aria-label={label} style={styles.grid}>
      {tiles.map((tile, place) => {
        const isChosen = tile.value === value;
        return (
          <Animated.View
            key={tile.value}
            style={[
              styles.cell,
              { width: `${100 / columns}%` },
              { transform: [{ scale: left.includes(tile.value) && !isChosen ? 0.95 : 1 }] },
            ]}
          >
            <Pressable
              role="radio"
              aria-checked={isChosen}
              {...tabStop(isChosen || (!hasChoice && place === 0))}
              onPress={() => choose(tile.value)}
              style={({ pressed }) => [
                styles.tile,
                { backgroundColor: well, borderColor: isChosen ? colors.text : 'transparent' },
                pressed && { opacity: 0.7 },
              ]}
            >
              {tile.doodle ? <DoodleIcon name={tile.doodle} size={30} dark={isDark} /> : tile.picture}
              <Text
                numberOfLines={2}
                style={[
                  styles.label,
                  { fontSize },
                  isChosen
                    ? { color: colors.text, fontWeight: '700' }
                    : { color: colors.textSecondary, fontWeight: '500' },
                ]}
              >
                {tile.label}
              </Text>
            </Pressable>
          </Animated.View>
        );
      })}
    </View>
  );
}

const BORDER = 1.5;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: SPACE.m },
  cell: { padding: SPACE.xs, transitionProperty: 'transform', transitionDuration: 150 },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: SPACE.xs,
    paddingVertical: SPACE.m,
    paddingHorizontal: SPACE.xs,
    borderWidth: BORDER,
    borderRadius: RADIUS.card,
  },
  label: { textAlign: 'center' },
});

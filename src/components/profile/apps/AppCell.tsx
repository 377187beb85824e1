import { router } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { rowActions } from '@/components/ui/keyboard';
import { type DragScroll, type RowSlots, useSlottedRow } from '@/components/ui/list';
import { RADIUS } from '@/components/ui/theme';
import { getProfileApp } from '@/domain/profile/profileApps';
import { ProfileAppTile } from '../ProfileAppTile';

/** What moves an app to the other list. */
export interface AppMark {
  icon: 'add' | 'remove';
  color: string;
  label: string;
  onPress: (id: string) => void;
}

interface Props {
  id: string;
  place: number;
  slots: RowSlots;
  page: DragScroll;
  mark: AppMark;
  size: { width: number; height: number };
  onDrop: (ids: string[]) => void;
}

/** An app that opens with a tap, moves when it is held, and leaves its list by the mark at its corner. */
export function AppCell({ id, place, slots, page, mark, size, onDrop }: Props) {
  const { t } = useLocalization();
  const { gesture, motion, step } = useSlottedRow(slots, { id, place, page, onDrop, isHeldFirst: true });
  const app = getProfileApp(id);
  if (!app) return null;
  const title = t(app.titleKey);
  const moves = rowActions([
    { key: 'ArrowLeft', label: t('controls.move_left'), run: () => step(-1) },
    { key: 'ArrowRight', label: t('controls.move_right'), run: () => step(1) },
    { key: 'ArrowUp', label: t('controls.move_up'), run: () => step(-slots.columns) },
    { key: 'ArrowDown', label: t('controls.move_down'), run: () => step(slots.columns) },
  ]);
  return (
    <Animated.View style={[styles.cell, size, motion]}>
      <GestureDetector gesture={gesture} touchAction="pan-y" userSelect="none" enableContextMenu={false}>
        <View style={styles.fill}>
          <Pressable
            role="button"
            {...moves}
            onPress={() => router.push(app.route)}
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            <ProfileAppTile title={title} icon={app.icon} />
          </Pressable>
          <Pressable
            role="button"
            aria-label={`${mark.label}: ${title}`}
            hitSlop={10}
            onPress={() => mark.onPress(id)}
            style={({ pressed }) => [
              styles.mark,
              { backgroundColor: mark.color, left: size.width / 2 + 12 },
              pressed && styles.pressed,
            ]}
          >
            <Glyph family="rounded" name={mark.icon} size={14} color="#FFFFFF" />
          </Pressable>
        </View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cell: { position: 'absolute', top: 0, left: 0 },
  fill: { flex: 1 },
  tile: { flex: 1, paddingHorizontal: 2, borderRadius: RADIUS.small },
  pressed: { opacity: 0.7 },
  mark: {
    position: 'absolute',
    top: 0,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

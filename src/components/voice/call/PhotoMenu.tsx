import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { MOTION_SPRING, useReduceMotion } from '@/components/ui/motion';
import { RADIUS, SPACE, TEXT_SIZE } from '@/components/ui/theme';
import { CALL_PALETTE } from './callStyles';

export type PhotoSource = 'camera' | 'library';

interface Props {
  /** Its distance from the foot of the screen. */
  bottom: number;
  onClose: () => void;
  onSelect: (source: PhotoSource) => void;
}

/** Where a photo for the call comes from. */
export function PhotoMenu({ bottom, onClose, onSelect }: Props) {
  const { t } = useLocalization();
  return (
    <ModalLayer visible animation="none" label={t('chat.voice_conv_photo')} onRequestClose={onClose}>
      <Pressable
        role="button"
        aria-label={t('common.close')}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <View role="menu" style={[styles.menu, { bottom }]}>
        <Item
          icon="camera-outline"
          label={t('chat.voice_conv_take_photo')}
          delay={STEP_MS}
          onPress={() => onSelect('camera')}
        />
        <Item
          icon="images-outline"
          label={t('chat.voice_conv_choose_photo')}
          delay={0}
          onPress={() => onSelect('library')}
        />
      </View>
    </ModalLayer>
  );
}

const STEP_MS = 70;

interface ItemProps {
  icon: RoundedGlyph;
  label: string;
  delay: number;
  onPress: () => void;
}

function Item({ icon, label, delay, onPress }: ItemProps) {
  const still = useReduceMotion();
  const way = useSharedValue(still ? 1 : 0);
  useEffect(() => {
    way.set(withDelay(delay, withSpring(1, MOTION_SPRING.expand)));
  }, [way, delay]);
  const rise = useAnimatedStyle(() => ({
    opacity: Math.min(1, way.get()),
    transform: [{ translateY: 24 * (1 - way.get()) }, { scale: 0.85 + 0.15 * way.get() }],
  }));
  return (
    <Animated.View style={rise}>
      <Pressable
        role="menuitem"
        onPress={onPress}
        style={({ pressed }) => [styles.item, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{label}</Text>
        <Glyph family="rounded" name={icon} size={20} color={CALL_PALETTE.text} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  menu: { position: 'absolute', right: SPACE.xl, gap: SPACE.s, alignItems: 'flex-end' },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 48,
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.pill,
    backgroundColor: CALL_PALETTE.menu,
  },
  pressed: { opacity: 0.7 },
  label: { color: CALL_PALETTE.text, fontSize: TEXT_SIZE.field },
});

import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE } from '@/components/ui/theme';
import { TEAL_TIP_PALETTE } from './palette';

interface TealTipCardProps {
  icon: DoodleName;
  title: string;
  description: string;
  buttonLabel: string;
  onPress: () => void;
  isDark: boolean;
  /** Gives the card a way to be rid of it, with `closeLabel` for screen readers. */
  onDismiss?: () => void;
  closeLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** Invites to something worth a try, with one button that does it. */
export function TealTipCard(props: TealTipCardProps) {
  const { icon, title, description, buttonLabel, onPress, isDark, onDismiss, closeLabel, style } = props;
  const palette = TEAL_TIP_PALETTE[isDark ? 'dark' : 'light'];
  const ink = { color: palette.ink };
  return (
    <Animated.View
      exiting={FadeOut.duration(180)}
      style={[styles.card, { backgroundColor: palette.surface }, style]}
    >
      <View style={styles.top}>
        <View style={[styles.ring, { borderColor: palette.ring }]}>
          <DoodleIcon name={icon} size={34} dark={isDark} />
        </View>
        <View style={styles.words}>
          <Text style={[styles.title, ink]}>{title}</Text>
          <Text style={[styles.description, ink]}>{description}</Text>
        </View>
        {onDismiss ? (
          <Pressable
            role="button"
            aria-label={closeLabel}
            hitSlop={8}
            onPress={onDismiss}
            style={({ pressed }) => [
              styles.close,
              { backgroundColor: palette.close },
              pressed && styles.pressed,
            ]}
          >
            <Glyph family="rounded" name="close" size={16} color={palette.ink} />
          </Pressable>
        ) : null}
      </View>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.button, { backgroundColor: palette.ink }, pressed && styles.pressed]}
      >
        <Text style={[styles.buttonLabel, { color: palette.surface }]}>{buttonLabel}</Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.l, padding: SPACE.l, borderRadius: 24 },
  top: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  ring: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 28,
  },
  words: { flex: 1, gap: 2 },
  title: { fontSize: 17, fontWeight: '700', lineHeight: 23 },
  description: { fontSize: 14, lineHeight: 20, opacity: 0.85 },
  close: {
    width: 28,
    height: 28,
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    borderRadius: 22,
  },
  buttonLabel: { fontSize: 15, fontWeight: '600', textAlign: 'center' },
  pressed: { opacity: 0.8 },
});

import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import type { QuickReply } from '@/domain/chat/parseQuickReplies';
import { clock } from '@/platform/clock';
import { impact } from '@/platform/haptics';

interface QuickRepliesProps {
  replies: readonly QuickReply[];
  /** Sends the answer. */
  onPress: (value: string) => void;
}

/** The answers that a reply offers. */
export function QuickReplies({ replies, onPress }: QuickRepliesProps) {
  if (replies.length === 0) return null;
  return (
    <View style={styles.stack}>
      {replies.map((reply, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: answers may be equal, and none moves.
        <QuickReplyButton key={place} reply={reply} onPress={onPress} />
      ))}
    </View>
  );
}

interface QuickReplyButtonProps {
  reply: QuickReply;
  onPress: (value: string) => void;
}

function QuickReplyButton({ reply: { label, value }, onPress }: QuickReplyButtonProps) {
  const { colors, currentTheme } = useThemeContext();
  const scale = useSharedValue(1);
  const press = useSharedValue(0);
  const fill = currentTheme === 'dark' ? DARK_FILL : LIGHT_FILL;
  const held = useAnimatedStyle(() => ({
    transform: [{ scale: scale.value }],
    backgroundColor: `rgba(59, 130, 246, ${interpolate(press.value, [0, 1], fill)})`,
  }));
  return (
    <Animated.View style={[styles.button, { borderColor: withAlpha(colors.accent.blue, 0x40) }, held]}>
      <Pressable
        role="button"
        aria-label={value}
        onPressIn={() => {
          scale.set(withSpring(0.97, SPRING));
          press.set(withTiming(1, { duration: 100 }));
        }}
        onPressOut={() => {
          scale.set(withSpring(1, SPRING));
          press.set(withTiming(0, { duration: 150 }));
        }}
        onPress={() => {
          if (isSecondTap()) return;
          impact('light');
          onPress(value);
        }}
        style={styles.surface}
      >
        {label === value ? null : <Text style={[styles.label, { color: colors.accent.blue }]}>{label}</Text>}
        <Text numberOfLines={2} style={[styles.value, { color: colors.text }]}>
          {value}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

const DOUBLE_TAP_MS = 400;
let lastTapAt = 0;

/** The sent answer moves the buttons up, so that the second of two quick taps meets another one. */
function isSecondTap(): boolean {
  const since = clock.now() - lastTapAt;
  lastTapAt = clock.now();
  return since < DOUBLE_TAP_MS;
}

const SPRING = { damping: 15, stiffness: 300 };
/** How dense the blue is, at rest and held. */
const LIGHT_FILL = [0.06, 0.18];
const DARK_FILL = [0.09, 0.25];

const styles = StyleSheet.create({
  stack: { gap: 8, marginTop: 10 },
  button: { borderWidth: 1, borderRadius: 12 },
  surface: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    borderRadius: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  label: { minWidth: 20, flexShrink: 1, fontSize: 15, fontWeight: '700' },
  value: { flex: 1, fontSize: 15, fontWeight: '500' },
});

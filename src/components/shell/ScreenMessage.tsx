import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { FaultText } from '@/components/ui/form/FaultText';
import { readableOn, useThemeContext } from '@/components/ui/theme';

interface Props {
  doodle: DoodleName;
  title?: string;
  text: string;
  /** Why what the action does wasn't possible. */
  fault?: string;
  action?: string;
  onAction?: () => void;
  /** Left out, the one of the app's screens. */
  backgroundColor?: string;
}

/** A calm message in place of a screen's content, with at most one thing to do. */
export function ScreenMessage({ doodle, title, text, fault, action, onAction, backgroundColor }: Props) {
  const { colors, currentTheme } = useThemeContext();
  return (
    <View style={[styles.page, { backgroundColor: backgroundColor ?? colors.background }]}>
      <RoomAboveMessage />
      <DoodleIcon name={doodle} size={88} dark={currentTheme === 'dark'} />
      {title ? (
        <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
      ) : null}
      <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text>
      {fault ? <FaultText style={[styles.text, { color: colors.status.error }]}>{fault}</FaultText> : null}
      {action ? (
        <Pressable
          accessibilityRole="button"
          onPress={onAction}
          style={({ pressed }) => [
            styles.action,
            { backgroundColor: pressed ? colors.button.pressed : colors.button.primary },
          ]}
        >
          <Text style={[styles.actionText, { color: readableOn(colors.button.primary) }]}>{action}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

/** Lets all pictures hang at one height, whether they fill a screen or stand in a list. */
export function RoomAboveMessage() {
  const { height } = useWindowDimensions();
  return <View style={{ flexBasis: height * 0.16, flexShrink: 1 }} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingHorizontal: 32, paddingBottom: 32, gap: 12 },
  title: { fontSize: 22, fontWeight: '700', textAlign: 'center', marginTop: 8 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', maxWidth: 320 },
  action: { marginTop: 12, borderRadius: 24, paddingHorizontal: 28, paddingVertical: 13 },
  actionText: { fontSize: 16, fontWeight: '600' },
});

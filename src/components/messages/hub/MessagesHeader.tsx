/*
 * Provides the title and the feedback button for the header of the messages screen. Both ask the
 * same width test, so they change together: on a wide window the button is written out and the
 * title is told to keep its sides free, on a narrow one the button is an icon and the title gets
 * no such limit.
 */
import { router } from 'expo-router';
import { Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header, HeaderTitle, type HeaderTitleProps } from '@/components/ui/header';
import { fittingSize, TEXT_SIZE, TOUCH_HEIGHT, useInk, useThemeContext } from '@/components/ui/theme';
import { config } from '@/platform/config';

/** Leaves room for the button's words. */
export function MessagesTitle(props: HeaderTitleProps) {
  // Twice the button's width, 264, though the button stands on one side only.
  return <HeaderTitle {...props} sides={useIsNarrow() ? undefined : 2 * FEEDBACK_WIDTH} />;
}

/** In words where they fit beside the title. */
export function FeedbackButton() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const isNarrow = useIsNarrow();
  // Route params travel as text, hence 'true' and not a boolean.
  const params = { displayName: config.supportName, isOfficialDM: 'true', fromScreen: 'messages' };
  const text = t('messages.feedback_entry');
  const open = () => router.push({ pathname: '/dm-chat', params });
  // The icon shows no words, so the same text becomes its accessibility label.
  if (isNarrow) {
    return (
      <Header.Button
        iconFamily="rounded"
        icon="chatbubble-ellipses-outline"
        color={colors.tint}
        accessibilityLabel={text}
        onPress={open}
      />
    );
  }
  return (
    <Pressable
      role="button"
      onPress={open}
      style={({ pressed }) => [styles.feedback, pressed && { opacity: 0.6 }]}
    >
      <Text
        numberOfLines={1}
        style={[
          styles.feedbackText,
          { color: ink(colors.tint), fontSize: fittingSize(text, FEEDBACK_WIDTH - 8, TEXT_SIZE.small, 10) },
        ]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

/**
 * A width of exactly 360 still counts as wide. The hook renders its users again when the window
 * changes, as on rotation.
 */
const useIsNarrow = () => useWindowDimensions().width < 360;

/** Leaves the title as much as it needs in all languages. */
const FEEDBACK_WIDTH = 132;

const styles = StyleSheet.create({
  feedback: { minHeight: TOUCH_HEIGHT, maxWidth: FEEDBACK_WIDTH, justifyContent: 'center', paddingRight: 8 },
  feedbackText: { fontWeight: '600', textAlign: 'right' },
});

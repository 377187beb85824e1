import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';

const LINES = 2;
const LINE_HEIGHT = 21;

/** A text of which two lines show; a longer one opens with a tap. */
export function FoldedText({ text }: { text: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const [isLong, setIsLong] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const look = [styles.text, { color: colors.textSecondary }];
  return (
    <Pressable role={isLong ? 'button' : undefined} disabled={!isLong} onPress={() => setIsOpen(!isOpen)}>
      <Text numberOfLines={isOpen ? undefined : LINES} style={look}>
        {text}
      </Text>
      {isLong ? (
        <Text style={[styles.more, { color: ink(colors.tint) }]}>
          {t(isOpen ? 'projects.show_less' : 'projects.show_more')}
        </Text>
      ) : (
        // As high as the whole text, but taking no room: a shortened one doesn't tell how long it is.
        <View aria-hidden style={styles.measure}>
          <Text
            onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > (LINES + 0.5) * LINE_HEIGHT)}
            style={look}
          >
            {text}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: TEXT_SIZE.body, lineHeight: LINE_HEIGHT },
  more: { marginTop: SPACE.xs, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});

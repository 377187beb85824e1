/*
 * Shows the quoted message in one line above the composer's row, with the name of its side in
 * front and a cross that drops it. The quote belongs to the caller: the cross only calls
 * `onClear`, and the bar goes when the caller no longer passes a quote.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { QuotedMessage } from '@/domain/chat/chatMetadata';
import { KEEPS_KEYBOARD } from './keepKeyboard';

interface QuoteBarProps {
  quotedMessage: QuotedMessage;
  onClear?: () => void;
}

/** The message that the next one answers. */
export function QuoteBar({ quotedMessage: { isUser, text }, onClear }: QuoteBarProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // The name is nested in the text that is limited to one line, so both flow as one: a long quote
  // is cut at its end, and the name stays readable.
  return (
    <View style={[styles.bar, { backgroundColor: colors.card.background, borderColor: colors.tint }]}>
      <Text numberOfLines={1} style={[styles.text, { color: colors.textSecondary }]}>
        <Text style={styles.author}>{t(isUser ? 'chat.quote_you' : 'chat.quote_ai')}：</Text>
        {text}
      </Text>
      <Pressable
        {...KEEPS_KEYBOARD}
        role="button"
        aria-label={t('chat.ux.a11y_cancel_quote')}
        hitSlop={8}
        onPress={onClear}
        style={styles.close}
      >
        <Glyph family="rounded" name="close" size={18} color={colors.textSecondary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 36,
    marginBottom: SPACE.s,
    paddingLeft: SPACE.m,
    borderLeftWidth: 3,
    borderRadius: 10,
  },
  text: { flex: 1, fontSize: TEXT_SIZE.small, lineHeight: 18 },
  author: { fontWeight: '600' },
  close: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});

import { Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import type { QuotedMessage } from '@/domain/chat/chatMetadata';
import { styles } from './styles';

/** What a message answers, under its bubble. */
export function QuoteBox({ quote }: { quote: QuotedMessage }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  return (
    <View style={[styles.quoteBox, { backgroundColor: FILL[currentTheme] }]}>
      <Text numberOfLines={2} style={[styles.quoteText, { color: colors.textSecondary }]}>
        <Text style={styles.quoteAuthor}>{`${t(quote.isUser ? 'chat.quote_you' : 'chat.quote_ai')}：`}</Text>
        {quote.text}
      </Text>
    </View>
  );
}

const FILL = { light: 'rgba(0,0,0,0.07)', dark: 'rgba(255,255,255,0.10)' };

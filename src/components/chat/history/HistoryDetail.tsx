import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { type ClassicGlyph, Glyph } from '@/components/ui/glyphs';
import { useWindowInsets } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { ChatHistoryItem } from '@/domain/chat/messageHistory';
import { formatMediumDateTime } from '@/domain/time';
import { copyText } from '@/platform/clipboard';
import { Sender, shownWords } from './HistoryMessage';

interface Props {
  item: ChatHistoryItem;
  onClose: () => void;
  onQuoteMessage?: (item: ChatHistoryItem) => void;
}

/** A whole message, to be copied or taken back into the chat. */
export function HistoryDetail(props: Props) {
  return (
    <ModalLayer visible onRequestClose={props.onClose}>
      <View
        style={styles.backdrop}
        onStartShouldSetResponder={always}
        onResponderRelease={props.onClose}
        testID="history-backdrop"
      >
        <Card {...props} />
      </View>
    </ModalLayer>
  );
}

function Card({ item, onClose, onQuoteMessage }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { showSuccess } = useToast();
  const { top, bottom } = useWindowInsets();
  const text = shownWords(item);
  const quote = () => {
    onClose();
    onQuoteMessage?.(item);
  };
  const copy = async () => {
    if (await copyText(text)) showSuccess(t('ai_memory.chat_history_copied'));
    else console.log('Failed to copy message:', item.id);
  };
  return (
    <View
      onStartShouldSetResponder={always}
      style={[styles.card, { backgroundColor: colors.card.background, marginTop: top, marginBottom: bottom }]}
    >
      <View style={styles.head}>
        <Sender isUser={item.isUser} />
        <Pressable role="button" aria-label={t('common.close')} hitSlop={10} onPress={onClose}>
          <Glyph name="times" size={18} color={colors.textSecondary} />
        </Pressable>
      </View>
      <ScrollView style={styles.body}>
        <Text selectable style={[styles.text, { color: colors.text }]}>
          {text}
        </Text>
      </ScrollView>
      <Text style={[styles.date, { color: colors.textSecondary }]}>
        {formatMediumDateTime(item.timestamp, locale)}
      </Text>
      <View style={[styles.foot, { borderTopColor: colors.divider }]}>
        {onQuoteMessage ? (
          <Action isOutlined icon="quote-left" label={t('chat.quote_message')} onPress={quote} />
        ) : null}
        <Action icon="copy" label={t('ai_memory.copy_button')} onPress={copy} />
      </View>
    </View>
  );
}

interface ActionProps {
  icon: ClassicGlyph;
  label: string;
  onPress: () => void;
  isOutlined?: boolean;
}

function Action({ icon, label, onPress, isOutlined = false }: ActionProps) {
  const { button, text, card } = useThemeContext().colors;
  const color = isOutlined ? text : button.text;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.action,
        isOutlined ? { borderColor: card.border } : { borderColor: button.ink, backgroundColor: button.ink },
        pressed && { opacity: 0.7 },
      ]}
    >
      <Glyph name={icon} size={15} color={color} />
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Pressable>
  );
}

const always = () => true;

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { maxHeight: '80%', borderRadius: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, padding: 20 },
  body: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 20 },
  text: { fontSize: 16, lineHeight: 24 },
  date: { fontSize: 13, paddingHorizontal: 20, paddingVertical: 14 },
  foot: {
    flexDirection: 'row',
    gap: 10,
    padding: 16,
    borderTopWidth: 1,
  },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 8,
  },
  label: { fontSize: 15, fontWeight: '600' },
});

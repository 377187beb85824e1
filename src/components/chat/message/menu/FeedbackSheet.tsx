import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, type TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { BottomSheet } from '@/components/ui/dialogs/BottomSheet';
import { GrowingField } from '@/components/ui/form';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { MessageFeedback, MessageFeedbackInput } from '@/domain/chat/chatMetadata';
import { cutText } from '@/domain/chat/cutText';
import { DOWN_REASONS, FEEDBACK_COMMENT_MAX_LENGTH, UP_REASONS } from '@/domain/chat/messageFeedback';
import { FeedbackFooter } from './FeedbackFooter';
import { RatingButton, ReasonChip } from './ratingChoices';

interface FeedbackSheetProps {
  visible: boolean;
  /** The rating that was asked for; otherwise the sheet begins with the current one. */
  initialRating: 'up' | 'down' | null;
  current: MessageFeedback | null;
  onSubmit: (feedback: MessageFeedbackInput) => void;
  onClose: () => void;
  onReportIssue: () => void;
}

/** Rates a reply, with reasons and a few words for those who like to give them. */
export function FeedbackSheet({ visible, ...rest }: FeedbackSheetProps) {
  return visible ? <OpenSheet {...rest} /> : null;
}

function OpenSheet({
  initialRating,
  current,
  onSubmit,
  onClose,
  onReportIssue,
}: Omit<FeedbackSheetProps, 'visible'>) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const field = useRef<TextInput>(null);
  const scroll = useRef<ScrollView>(null);
  const [rating, setRating] = useState(initialRating ?? current?.rating ?? null);
  const given = current?.rating === rating ? current : null;
  const [reasons, setReasons] = useState<string[]>(given?.reasons ?? []);
  const [comment, setComment] = useState(given?.comment ?? '');

  const rate = (next: 'up' | 'down') => {
    if (next === rating) return;
    setRating(next);
    setReasons([]);
  };
  const pick = (reason: string) =>
    setReasons(reasons.includes(reason) ? reasons.filter((other) => other !== reason) : [...reasons, reason]);
  const submit = () => {
    if (!rating) return;
    onSubmit({ rating, reasons, comment: comment.trim() || undefined });
    onClose();
  };
  const report = () => {
    onClose();
    onReportIssue();
  };
  return (
    <BottomSheet label={t('chat.rating.title')} closeLabel={t('common.close')} onClose={onClose}>
      <View style={[styles.handle, { backgroundColor: colors.input.border }]} />
      <ScrollView
        ref={scroll}
        // The keyboard leaves less room, and the field stands last.
        onLayout={() => field.current?.isFocused() && scroll.current?.scrollToEnd({ animated: false })}
        style={styles.scroll}
        contentContainerStyle={styles.body}
        bounces={false}
        keyboardShouldPersistTaps="handled"
      >
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {t('chat.rating.title')}
        </Text>
        <View style={styles.ratings}>
          <RatingButton rating="up" isChosen={rating === 'up'} onPress={() => rate('up')} />
          <RatingButton rating="down" isChosen={rating === 'down'} onPress={() => rate('down')} />
        </View>
        {rating ? (
          <>
            <Text style={[styles.subtitle, { color: colors.textSecondary }]}>
              {t(rating === 'up' ? 'chat.rating.up_reasons' : 'chat.rating.down_reasons')}
            </Text>
            <View style={styles.reasons}>
              {(rating === 'up' ? UP_REASONS : DOWN_REASONS).map((reason) => (
                <ReasonChip
                  key={reason}
                  label={t(`chat.rating.reason.${reason}`)}
                  isPicked={reasons.includes(reason)}
                  onPress={() => pick(reason)}
                />
              ))}
            </View>
            <GrowingField
              ref={field}
              aria-label={t('chat.rating.comment_placeholder')}
              placeholder={t('chat.rating.comment_placeholder')}
              placeholderTextColor={colors.input.placeholder}
              value={comment}
              onChangeText={(next) => setComment(cutText(next, FEEDBACK_COMMENT_MAX_LENGTH))}
              maxHeight={140}
              style={[styles.comment, { color: colors.input.text, backgroundColor: colors.button.secondary }]}
            />
          </>
        ) : null}
      </ScrollView>
      <FeedbackFooter canSubmit={rating !== null} onSubmit={submit} onReport={report} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginTop: 10,
    marginBottom: SPACE.s,
    borderRadius: 2,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: SPACE.l + 4, paddingVertical: SPACE.xs },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '600', marginBottom: SPACE.l },
  ratings: { flexDirection: 'row', gap: 10 },
  subtitle: { fontSize: TEXT_SIZE.small, marginTop: SPACE.l, marginBottom: 10 },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  comment: {
    minHeight: 64,
    marginTop: SPACE.l,
    paddingHorizontal: 14,
    paddingVertical: SPACE.m,
    borderRadius: RADIUS.small,
    fontSize: TEXT_SIZE.body,
    lineHeight: 21,
    textAlignVertical: 'top',
  },
});

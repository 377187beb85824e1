import { StyleSheet, Text } from 'react-native';
import { DraftNote, GrowingField } from '@/components/ui/form';
import { FormHeader } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { type LongText, useLongText } from '@/hooks/companion/useLongText';

interface Props extends LongText {
  title: string;
  /** What to write. */
  hint: string;
  maxLength: number;
  /** Below the field. */
  footer?: string;
}

/** A screen for one long text about the user or the companion. */
export function LongTextForm({ title, hint, maxLength, footer, ...source }: Props) {
  const { colors } = useThemeContext();
  const form = useLongText(source);
  const quiet = { color: colors.textSecondary };
  return (
    <ScreenScroll contentContainerStyle={styles.content}>
      <FormHeader
        title={title}
        loading={form.isSaving}
        canSave={form.isChanged}
        onSave={() => void form.save()}
        onBack={form.goBack}
      />
      {form.isRestored ? <DraftNote onDiscard={form.discardDraft} style={styles.draft} /> : null}
      <Text style={[styles.hint, quiet]}>{hint}</Text>
      <GrowingField
        autoFocus
        maxHeight={HIGHEST}
        value={form.text}
        onChangeText={form.setText}
        maxLength={maxLength}
        readOnly={form.isSaving}
        aria-label={title}
        style={[styles.field, { color: colors.text, backgroundColor: colors.card.background }]}
      />
      <Text style={[styles.counter, quiet]}>
        {form.text.length}/{maxLength}
      </Text>
      {footer ? <Text style={[styles.footer, quiet]}>{footer}</Text> : null}
    </ScreenScroll>
  );
}

/** Then it scrolls within, so that the counter stays near. */
const HIGHEST = 420;

const styles = StyleSheet.create({
  content: { gap: SPACE.m, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  draft: { marginHorizontal: SPACE.xs },
  hint: { fontSize: TEXT_SIZE.body, lineHeight: 22, marginHorizontal: SPACE.xs },
  field: {
    minHeight: 180,
    padding: SPACE.l,
    borderRadius: RADIUS.card,
    fontSize: TEXT_SIZE.field,
    lineHeight: 24,
    textAlignVertical: 'top',
  },
  counter: { fontSize: TEXT_SIZE.small, textAlign: 'right', marginHorizontal: SPACE.xs },
  footer: { fontSize: TEXT_SIZE.small, lineHeight: 19, marginHorizontal: SPACE.xs },
});

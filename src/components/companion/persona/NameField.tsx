/*
 * Shows the companion's name as a button and, once pressed, as a text field in the same row. The
 * state belongs to useFirstName, called by the parent so that its own buttons can commit the name
 * too; this component only picks the form and passes events on. Cancelling has one way, the cross,
 * while the return key, the tick and leaving the field all commit.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { KEEPS_KEYBOARD } from '@/components/chat/composer/keepKeyboard';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { LimitedInput } from '@/components/ui/form';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { EditIcon } from '@/components/ui/header';
import { RADIUS, SPACE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { COMPANION_NAME_MAX_LENGTH, DEFAULT_COMPANION_NAME } from '@/domain/companion/companion';
import type { useFirstName } from '@/hooks/companion/useFirstName';

/** The companion's name under its picture; a tap changes it in its place. */
export function NameField({ name }: { name: ReturnType<typeof useFirstName> }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Null means that nobody is editing. An empty string is a field that has been cleared, so a test
  // for falsy text would close the field as soon as its last letter was deleted. A stored name
  // that is empty shows the default one.
  if (name.text === null) {
    return (
      <Pressable
        role="button"
        onPress={name.start}
        style={({ pressed }) => [styles.name, pressed && { opacity: 0.6 }]}
      >
        <Text numberOfLines={1} style={[styles.text, { color: colors.text }]}>
          {name.stored || DEFAULT_COMPANION_NAME}
        </Text>
        <EditIcon size={18} color={colors.textSecondary} />
      </Pressable>
    );
  }
  // The field takes focus when it appears and selects its text, so typing replaces the old name.
  // Return may also take the focus away, so a single edit can reach commit more than once.
  return (
    <View style={styles.name}>
      <LimitedInput
        autoFocus
        selectTextOnFocus
        value={name.text}
        onChangeText={name.type}
        maxLength={COMPANION_NAME_MAX_LENGTH}
        aria-label={t('companion.ai_profile.name_label')}
        placeholder={t('companion.setup.name_placeholder')}
        placeholderTextColor={colors.input.placeholder}
        returnKeyType="done"
        onSubmitEditing={() => void name.commit()}
        onBlur={() => void name.commit()}
        style={[styles.field, { color: colors.text, backgroundColor: colors.card.background }]}
      />
      <SignButton icon="close" label={t('common.cancel')} onPress={name.cancel} />
      <SignButton icon="checkmark" label={t('common.save')} onPress={() => void name.commit()} />
    </View>
  );
}

/**
 * The buttons show nothing but an icon, so the label is what a screen reader has to go by.
 */
interface SignButtonProps {
  icon: RoundedGlyph;
  label: string;
  onPress: () => void;
}

/** A press must not end the typing by itself, or the cross would save. */
function SignButton({ icon, label, onPress }: SignButtonProps) {
  const { colors } = useThemeContext();
  // The keyboard props are spread first, so a prop written after them would win if both set the
  // same one.
  return (
    <Pressable
      {...KEEPS_KEYBOARD}
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.sign, pressed && { opacity: 0.6 }]}
    >
      <Glyph family="rounded" name={icon} size={22} color={colors.textSecondary} />
    </Pressable>
  );
}

/**
 * The row is at least as high as a touch target and the field exactly that high, so the texts
 * below don't jump when editing begins. A long name shrinks and is cut to one line, leaving room
 * for the pencil.
 */
const styles = StyleSheet.create({
  name: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
    marginTop: SPACE.l,
  },
  text: { flexShrink: 1, fontSize: 22, fontWeight: '700' },
  field: {
    flex: 1,
    minWidth: 0,
    height: TOUCH_HEIGHT,
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.button,
    fontSize: 18,
    fontWeight: '600',
    textAlign: 'center',
  },
  sign: { width: 40, height: TOUCH_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});

import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { NumberField, useFormColors } from '@/components/ui/form';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import {
  getUnitDisplayText,
  REMINDER_UNITS,
  type ReminderRelativeTo,
  type ReminderRow,
  type ReminderUnit,
  relativeToKey,
} from '@/domain/tasks/reminders';
import { ReminderTag } from './ReminderTag';

interface ReminderItemProps {
  reminder: ReminderRow;
  index: number;
  isEditing: boolean;
  onEdit: () => void;
  onSave: () => void;
  onRemove: () => void;
  onValueChange: (value: number) => void;
  onUnitChange: (unit: ReminderUnit) => void;
  onRelativeChange: (relativeTo: ReminderRelativeTo) => void;
}

/** A reminder in a line, or with all that can be set of it. */
export function ReminderItem(props: ReminderItemProps) {
  return props.isEditing ? (
    <ReminderEditor {...props} />
  ) : (
    <ReminderTag reminder={props.reminder} onPress={props.onEdit} />
  );
}

function ReminderEditor(props: ReminderItemProps) {
  const { reminder, index, onSave, onRemove, onValueChange, onUnitChange, onRelativeChange } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { outline } = useFormColors();
  const title = t('task_form.reminder_item_title', { index: index + 1 });
  const stepUnit = () => {
    const next = REMINDER_UNITS.indexOf(reminder.unit) + 1;
    onUnitChange(REMINDER_UNITS[next] ?? 'minutes');
  };
  return (
    <View style={[styles.box, { borderColor: outline }]}>
      <Text style={[styles.title, { color: colors.textSecondary }]}>{title}</Text>
      <View style={styles.line}>
        <NumberField
          value={Number(reminder.value)}
          // A field that is left empty shows again what is kept.
          onChange={(value) => value && onValueChange(value)}
          maxLength={4}
          label={title}
        />
        <StepButton text={getUnitDisplayText(reminder.unit, t)} onPress={stepUnit} />
        <Text style={[styles.text, { color: colors.text }]}>{t('task_form.reminder_before')}</Text>
        <StepButton
          text={t(relativeToKey(reminder.relative_to))}
          onPress={() => onRelativeChange(reminder.relative_to === 'start_at' ? 'due_at' : 'start_at')}
        />
      </View>
      <View style={styles.line}>
        <ActionButton
          icon="trash-o"
          text={t('common.remove')}
          color={colors.status.error}
          onPress={onRemove}
        />
        <ActionButton
          icon="check"
          text={t('common.confirm')}
          color={colors.status.success}
          onPress={onSave}
        />
      </View>
    </View>
  );
}

/** Goes on to the next of a few values. */
function StepButton({ text, onPress }: { text: string; onPress: () => void }) {
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.step, { backgroundColor: well }, pressed && { opacity: 0.6 }]}
    >
      <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
      <Glyph name="chevron-down" size={10} color={colors.textSecondary} />
    </Pressable>
  );
}

interface ActionButtonProps {
  icon: GlyphName;
  text: string;
  color: string;
  onPress: () => void;
}

function ActionButton({ icon, text, color, onPress }: ActionButtonProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.action, { borderColor: color }, pressed && { opacity: 0.6 }]}
    >
      <Glyph name={icon} size={14} color={color} />
      <Text style={[styles.text, { color, fontWeight: '600' }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { gap: 10, padding: SPACE.m, borderWidth: 1, borderRadius: RADIUS.small },
  title: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  text: { fontSize: TEXT_SIZE.body },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 40,
    borderWidth: 1,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
});

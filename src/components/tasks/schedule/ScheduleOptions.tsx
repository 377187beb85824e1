import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ToggleSwitch, useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { TimezoneList } from './TimezoneList';

interface Props {
  isAllDay: boolean;
  onIsAllDayChange: (isAllDay: boolean) => void;
  timezone: string;
  onTimezoneChange: (timeZone: string) => void;
}

/** Whether hours count, and whose. */
export function ScheduleOptions({ isAllDay, onIsAllDayChange, timezone, onTimezoneChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const [isListOpen, setIsListOpen] = useState(false);
  const label = t('task_form.all_day_label');
  return (
    <View>
      <View style={styles.row}>
        <Text style={[styles.text, { color: colors.text }]}>{label}</Text>
        <ToggleSwitch label={label} value={isAllDay} onChange={onIsAllDayChange} />
        <Pressable
          role="button"
          aria-label={t('task_form.schedule_timezone_hint', { timezone })}
          aria-expanded={isListOpen}
          onPress={() => setIsListOpen(!isListOpen)}
          style={({ pressed }) => [styles.zone, { backgroundColor: well }, pressed && { opacity: 0.6 }]}
        >
          <Glyph name="globe" size={14} color={colors.textSecondary} />
          <Text numberOfLines={1} style={[styles.zoneText, { color: colors.text }]}>
            {timezone}
          </Text>
        </Pressable>
      </View>
      {isListOpen ? (
        <TimezoneList
          value={timezone}
          onChange={(id) => {
            onTimezoneChange(id);
            setIsListOpen(false);
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: TOUCH_HEIGHT + SPACE.s },
  text: { fontSize: TEXT_SIZE.body },
  zone: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 38,
    marginLeft: 'auto',
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  zoneText: { flexShrink: 1, fontSize: 14 },
});

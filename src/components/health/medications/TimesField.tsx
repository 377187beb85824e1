import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { MED_SLOTS, medTimeLabel, medTimeSortKey } from '@/domain/health/doseTimes';
import { timeOfDay } from '@/domain/time/timeOfDay';
import type { MedicationFormController } from '@/hooks/health/useMedicationFormController';

/** When a plan has its doses: what was chosen, the usual times that are still free, and the clock. */
export function TimesField({ form }: { form: MedicationFormController }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { ink, inkText, well, outline } = useFormColors();
  /** The time that the clock changes, or nothing for one more. */
  const [picking, setPicking] = useState<{ replaced?: string } | null>(null);
  const { sortedTimes } = form;
  return (
    <>
      <View style={styles.pills}>
        {sortedTimes.map((time) => (
          <View key={time} style={[styles.pill, { backgroundColor: ink }]}>
            <Pressable
              role="button"
              hitSlop={4}
              onPress={() => setPicking({ replaced: time })}
              style={({ pressed }) => [styles.time, pressed && { opacity: 0.7 }]}
            >
              <Text style={[styles.text, styles.chosen, { color: inkText }]}>{time}</Text>
            </Pressable>
            <Pressable
              role="button"
              aria-label={`${t('common.delete')}: ${time}`}
              hitSlop={4}
              onPress={() => form.toggleTime(time)}
              style={({ pressed }) => [styles.remove, pressed && { opacity: 0.7 }]}
            >
              <Glyph family="rounded" name="close" size={15} color={inkText} />
            </Pressable>
          </View>
        ))}
        {MED_SLOTS.filter((slot) => !sortedTimes.includes(medTimeLabel(slot))).map((slot) => (
          <Pressable
            key={slot}
            role="button"
            hitSlop={4}
            onPress={() => form.toggleTime(slot)}
            style={({ pressed }) => [
              styles.pill,
              styles.offered,
              { backgroundColor: well },
              pressed && { opacity: 0.6 },
            ]}
          >
            <Text style={[styles.text, { color: colors.text }]}>
              {`${t(`health.med_slots.${slot}`)} ${medTimeLabel(slot)}`}
            </Text>
          </Pressable>
        ))}
        <Pressable
          role="button"
          hitSlop={4}
          onPress={() => setPicking({})}
          style={({ pressed }) => [
            styles.pill,
            styles.offered,
            styles.dashed,
            { borderColor: outline },
            pressed && { opacity: 0.6 },
          ]}
        >
          <Glyph family="rounded" name="add" size={16} color={colors.textSecondary} />
          <Text style={[styles.text, { color: colors.text }]}>{t('health.med_form.custom_time')}</Text>
        </Pressable>
      </View>
      <DateTimePickerModal
        visible={picking !== null}
        mode="time"
        value={timeOfDay(picking?.replaced && medTimeSortKey(picking.replaced))}
        title={t('health.med_form.label_times')}
        confirmLabel={t('common.ok')}
        cancelLabel={t('common.cancel')}
        onCancel={() => setPicking(null)}
        onConfirm={(date) => {
          setPicking(null);
          form.confirmTime(date, picking?.replaced);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s, padding: SPACE.l, paddingBottom: SPACE.s },
  pill: { flexDirection: 'row', alignItems: 'center', minHeight: 40, borderRadius: RADIUS.pill },
  time: { justifyContent: 'center', minHeight: 40, paddingLeft: 14 },
  remove: { justifyContent: 'center', minHeight: 40, paddingLeft: SPACE.s, paddingRight: SPACE.m },
  offered: { gap: SPACE.xs, paddingHorizontal: 14 },
  dashed: { borderWidth: 1, borderStyle: 'dashed' },
  text: { fontSize: 14, fontWeight: '500', fontVariant: ['tabular-nums'] },
  chosen: { fontWeight: '700' },
});

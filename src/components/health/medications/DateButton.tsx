import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { readDate, toDayKey } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';

interface Props {
  /** YYYY-MM-DD, or empty. */
  value: string;
  placeholder: string;
  onChange: (value: string) => void;
}

/** A day that may be left open. */
export function DateButton({ value, placeholder, onChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isDark, well } = useFormColors();
  const [isPicking, setIsPicking] = useState(false);
  return (
    <View style={[styles.box, { backgroundColor: well }]}>
      <Pressable
        role="button"
        aria-label={value ? `${placeholder}: ${value}` : placeholder}
        onPress={() => setIsPicking(true)}
        style={({ pressed }) => [styles.main, pressed && { opacity: 0.6 }]}
      >
        <DoodleIcon name="calendar" size={22} dark={isDark} />
        <Text style={[styles.text, { color: value ? colors.text : colors.textSecondary }]}>
          {value || placeholder}
        </Text>
      </Pressable>
      {value ? (
        <Pressable
          role="button"
          aria-label={`${t('controls.clear')}: ${placeholder}`}
          onPress={() => onChange('')}
          style={({ pressed }) => [styles.clear, pressed && { opacity: 0.6 }]}
        >
          <Glyph family="rounded" name="close-circle" size={18} color={colors.textSecondary} />
        </Pressable>
      ) : null}
      <DateTimePickerModal
        visible={isPicking}
        mode="date"
        title={placeholder}
        value={(value && readDate(value)) || new Date(clock.now())}
        confirmLabel={t('common.ok')}
        cancelLabel={t('common.cancel')}
        onCancel={() => setIsPicking(false)}
        onConfirm={(date) => {
          setIsPicking(false);
          onChange(toDayKey(date));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexBasis: 140,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: RADIUS.card,
  },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
    paddingLeft: SPACE.m,
  },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
  clear: { width: 36, height: TOUCH_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});

import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { tabStop } from '@/components/ui/keyboard';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { CABINET_TYPES } from '@/domain/household/cabinetTypes';

interface Props {
  value: string;
  onChange: (type: string) => void;
}

/** What a category holds; the type brings its usual icon and colour. */
export function TypePills({ value, onChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const hasChoice = CABINET_TYPES.some(({ key }) => key === value);
  return (
    <View role="radiogroup" aria-label={t('cabinet.category_form.type')} style={styles.pills}>
      {CABINET_TYPES.map(({ key, emoji, color }, place) => {
        const isChosen = key === value;
        return (
          <Pressable
            key={key}
            role="radio"
            aria-checked={isChosen}
            {...tabStop(isChosen || (!hasChoice && place === 0))}
            onPress={() => onChange(key)}
            style={({ pressed }) => [
              styles.pill,
              isChosen ? { backgroundColor: color, borderColor: color } : { borderColor: colors.border },
              pressed && { opacity: 0.7 },
            ]}
          >
            <Text style={styles.emoji}>{emoji}</Text>
            <Text numberOfLines={1} style={[styles.label, { color: isChosen ? '#FFFFFF' : colors.text }]}>
              {t(`cabinet.types.${key}`)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s, padding: SPACE.l },
  pill: {
    minWidth: 90,
    alignItems: 'center',
    gap: SPACE.xs,
    paddingVertical: SPACE.m,
    paddingHorizontal: SPACE.m,
    borderWidth: 1,
    borderRadius: RADIUS.card,
  },
  emoji: { fontSize: 20 },
  label: { fontSize: TEXT_SIZE.small, fontWeight: '500' },
});

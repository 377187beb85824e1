import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { pickedByPress, tabStop } from '@/components/ui/keyboard';
import {
  FOCUS_INSIDE,
  RADIUS,
  SPACE,
  TEXT_SIZE,
  TOUCH_HEIGHT,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import { dynamicKey } from '@/i18n';
import { FEEDBACK_FEATURES, type FeedbackReport } from '@/services/messages/wishApi';

type Feature = FeedbackReport['feature'];

/** The part of the app that feedback is about; the list unfolds below it. */
export function FeatureMenu({ chosen, onChoose }: { chosen: Feature; onChoose: (feature: Feature) => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isOpen, setIsOpen] = useState(false);
  const labelOf = (feature: Feature) => t(dynamicKey('chat', `feedback_feature_${feature}`));
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
      >
        <Text style={[styles.text, { color: colors.text }]}>{labelOf(chosen)}</Text>
        <Glyph name={isOpen ? 'chevron-up' : 'chevron-down'} size={12} color={colors.textSecondary} />
      </Pressable>
      {isOpen ? (
        <View role="radiogroup" {...pickedByPress} aria-label={t('chat.feedback_feature')}>
          {FEEDBACK_FEATURES.map((feature) => {
            const isChosen = feature === chosen;
            const color = isChosen ? colors.tint : colors.text;
            return (
              <Pressable
                key={feature}
                role="radio"
                {...tabStop(isChosen)}
                aria-checked={isChosen}
                onPress={() => {
                  onChoose(feature);
                  setIsOpen(false);
                }}
                style={({ pressed }) => [
                  styles.row,
                  isChosen && { backgroundColor: withAlpha(colors.tint, 0x18) },
                  pressed && { opacity: 0.6 },
                ]}
              >
                <Text style={[styles.text, { color }]}>{labelOf(feature)}</Text>
                {isChosen ? <Glyph name="check" size={14} color={color} /> : null}
              </Pressable>
            );
          })}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS.card, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: TOUCH_HEIGHT + 4,
    paddingHorizontal: SPACE.l,
    ...FOCUS_INSIDE,
  },
  text: { flex: 1, fontSize: TEXT_SIZE.field },
});

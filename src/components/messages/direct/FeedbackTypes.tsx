import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Chip } from '@/components/ui/form';
import type { ClassicGlyph } from '@/components/ui/glyphs';
import { pickedByPress } from '@/components/ui/keyboard';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import type { MessageKey } from '@/i18n';
import type { FeedbackType } from '@/services/messages/directMessageApi';

const TYPES: readonly { type: FeedbackType; label: MessageKey; icon: ClassicGlyph }[] = [
  { type: 'bug', label: 'dm.feedback_bug', icon: 'bug' },
  { type: 'feature', label: 'dm.feedback_feature', icon: 'lightbulb-o' },
  { type: 'other', label: 'dm.feedback_other', icon: 'comment-o' },
];

/** What the user writes to the support about. */
export function FeedbackTypes({ onChoose }: { onChoose: (type: FeedbackType, locale: string) => void }) {
  const { t, locale } = useLocalization();
  const [chosen, setChosen] = useState<FeedbackType | null>(null);
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      {...pickedByPress}
      aria-label={t('dm.select_feedback_type')}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {TYPES.map(({ type, label, icon }, at) => (
        <Chip
          key={type}
          text={t(label)}
          icon={icon}
          selected={chosen === type}
          isTabStop={chosen ? chosen === type : at === 0}
          onPress={() => {
            setChosen(type);
            onChoose(type, locale);
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: SPACE.s, paddingHorizontal: SCREEN_EDGE, paddingVertical: SPACE.s },
});

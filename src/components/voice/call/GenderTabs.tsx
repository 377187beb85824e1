import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { tabStop } from '@/components/ui/keyboard';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { VoiceGender } from '@/domain/voice/ttsVoices';

interface Props {
  genders: VoiceGender[];
  value: VoiceGender;
  onChange: (gender: VoiceGender) => void;
}

/** The kinds of voices; on a narrow screen they take two lines, as their names are long. */
export function GenderTabs({ genders, value, onChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View role="tablist" style={styles.tabs}>
      {genders.map((gender) => {
        const isCurrent = gender === value;
        return (
          <Pressable
            key={gender}
            role="tab"
            {...tabStop(isCurrent)}
            aria-selected={isCurrent}
            onPress={() => onChange(gender)}
            style={({ pressed }) => [
              styles.tab,
              { backgroundColor: isCurrent ? colors.text : withAlpha(colors.text, 0x0d) },
              pressed && styles.pressed,
            ]}
          >
            <Text style={[styles.text, { color: isCurrent ? colors.card.background : colors.text }]}>
              {t(`chat.voice_picker_${gender}`)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACE.s,
    paddingHorizontal: SPACE.l,
    paddingTop: SPACE.m,
  },
  tab: { minHeight: 38, justifyContent: 'center', paddingHorizontal: 14, borderRadius: RADIUS.pill },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_SIZE.small, fontWeight: '500' },
});

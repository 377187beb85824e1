import type { ReactNode } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { FeatureTipButton, HabitPaperSection, useHabitPaper } from '@/components/ui/form';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  picture: ReactNode;
  name: string;
  placeholder: string;
  /** With it, a counter shows how much has been used. */
  maxLength?: number;
  onNameChange: (name: string) => void;
  onToggleTip: (() => void) | null;
}

/** What a thing is called, under its picture. */
export function NameCard({ picture, name, placeholder, maxLength, onNameChange, onToggleTip }: Props) {
  const { colors } = useThemeContext();
  const { well } = useHabitPaper();
  return (
    <HabitPaperSection>
      <View style={styles.card}>
        {picture}
        <View style={styles.field}>
          <TextInput
            value={name}
            onChangeText={onNameChange}
            maxLength={maxLength}
            aria-label={placeholder}
            placeholder={placeholder}
            placeholderTextColor={colors.input.placeholder}
            returnKeyType="done"
            style={[styles.name, { color: colors.text, backgroundColor: well }]}
          />
          {maxLength && name ? (
            <Text style={[styles.counter, { color: colors.textSecondary }]}>
              {`${name.length}/${maxLength}`}
            </Text>
          ) : null}
        </View>
        {onToggleTip ? (
          <View style={styles.tips}>
            <FeatureTipButton size={24} onPress={onToggleTip} />
          </View>
        ) : null}
      </View>
    </HabitPaperSection>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACE.l, padding: SPACE.l, paddingTop: SPACE.xl },
  field: { alignSelf: 'stretch', gap: SPACE.xs },
  name: {
    minHeight: 50,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderRadius: 16,
    fontSize: 18,
    fontWeight: '600',
    textAlign: 'center',
  },
  counter: { fontSize: TEXT_SIZE.tiny, textAlign: 'right' },
  tips: { position: 'absolute', top: SPACE.m, right: SPACE.m },
});

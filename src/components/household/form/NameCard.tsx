import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FeatureTipButton, FormSection, TitleInput } from '@/components/ui/form';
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
  return (
    <FormSection>
      <View style={styles.card}>
        {picture}
        <View style={styles.field}>
          <TitleInput
            value={name}
            onChangeText={onNameChange}
            maxLength={maxLength}
            placeholder={placeholder}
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
    </FormSection>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACE.l, padding: SPACE.l, paddingTop: SPACE.xl },
  field: { alignSelf: 'stretch', gap: SPACE.xs },
  counter: { fontSize: TEXT_SIZE.tiny, textAlign: 'right' },
  tips: { position: 'absolute', top: SPACE.m, right: SPACE.m },
});

import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FeatureTipButton, FormSection, TitleInput } from '@/components/ui/form';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  picture: ReactNode;
  name: string;
  placeholder: string;
  maxLength: number;
  /** Shows how much of that has been used. */
  isCounted?: boolean;
  onNameChange: (name: string) => void;
  onToggleTip: (() => void) | null;
}

/** What a thing is called, under its picture. */
export function NameCard(props: Props) {
  const { picture, name, placeholder, maxLength, isCounted, onNameChange, onToggleTip } = props;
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
          {isCounted && name ? (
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

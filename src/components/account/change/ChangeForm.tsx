import { Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { RoundedGlyph } from '@/components/ui/glyphs';
import { HeaderSaveButton } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import { NoteCard } from './NoteCard';

interface Props {
  icon: RoundedGlyph;
  title: string;
  description: string;
  isSaving: boolean;
  canSave: boolean;
  save: () => void;
  /** The fields and what belongs to them. */
  children: ReactNode;
}

/** A short form that is saved from the header, under a card that says what it does. */
export function ChangeForm({ icon, title, description, isSaving, canSave, save, children }: Props) {
  const { colors } = useThemeContext();
  return (
    <ScreenScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
      <Stack.Screen
        options={{
          headerRight: () => <HeaderSaveButton loading={isSaving} disabled={!canSave} onPress={save} />,
        }}
      />
      <NoteCard icon={icon} title={title}>
        <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
      </NoteCard>
      {children}
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 560, alignSelf: 'center', padding: 20 },
  description: { fontSize: 14, lineHeight: 20 },
});

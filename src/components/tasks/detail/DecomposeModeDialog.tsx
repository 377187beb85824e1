import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import {
  DialogButtons,
  DialogFrame,
  DialogMessage,
  getDialogTheme,
  PillButton,
} from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { tabStop } from '@/components/ui/keyboard';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { Translate } from '@/i18n';
import type { DecomposeMode } from '@/services/tasks';

interface DecomposeModeDialogProps {
  visible: boolean;
  onConfirm: (mode: DecomposeMode) => void;
  onCancel: () => void;
  t: Translate;
}

const MODES = [
  { mode: 'complex', glyph: 'layers-outline', text: 'tasks.detail.decompose_mode_complex' },
  { mode: 'atomic', glyph: 'sad-outline', text: 'tasks.detail.decompose_mode_atomic' },
] as const;

/** Asks what makes a task hard, which decides on the steps. */
export function DecomposeModeDialog({ visible, onConfirm, onCancel, t }: DecomposeModeDialogProps) {
  const { colors, currentTheme } = useThemeContext();
  const palette = getDialogTheme(currentTheme === 'dark');
  const [chosen, setChosen] = useState<DecomposeMode | null>(null);
  if (!visible && chosen) setChosen(null);
  const title = t('tasks.detail.ai_decompose_title');
  const buttons = (
    <DialogButtons>
      <PillButton kind="secondary" text={t('tasks.actions.cancel')} onPress={onCancel} />
      <PillButton
        text={t('common.confirm')}
        disabled={!chosen}
        faintOpacity={0.5}
        onPress={() => chosen && onConfirm(chosen)}
      />
    </DialogButtons>
  );
  return (
    <DialogFrame
      visible={visible}
      label={title}
      onRequestClose={onCancel}
      onBackdropPress={onCancel}
      footer={buttons}
    >
      <DialogMessage doodle="checklist" title={title} />
      <View role="radiogroup" aria-label={title} style={styles.choices}>
        {MODES.map(({ mode, glyph, text }, index) => {
          const isChosen = mode === chosen;
          return (
            <Pressable
              key={mode}
              role="radio"
              {...tabStop(chosen ? isChosen : index === 0)}
              aria-checked={isChosen}
              onPress={() => setChosen(mode)}
              style={({ pressed }) => [
                styles.choice,
                {
                  backgroundColor: palette.field,
                  borderColor: isChosen ? palette.accent : palette.fieldBorder,
                },
                isChosen && styles.chosen,
                pressed && { opacity: 0.7 },
              ]}
            >
              <View style={[styles.glyph, isChosen && { backgroundColor: palette.primaryBg }]}>
                <Glyph
                  family="rounded"
                  name={glyph}
                  size={20}
                  color={isChosen ? palette.primaryText : colors.textSecondary}
                />
              </View>
              <Text style={[styles.text, { color: colors.text }]}>{t(text)}</Text>
            </Pressable>
          );
        })}
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 10, marginTop: SPACE.l },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 60,
    padding: SPACE.m,
    borderWidth: 1,
    borderRadius: RADIUS.card,
  },
  chosen: { borderWidth: 1.5, padding: SPACE.m - 0.5 },
  glyph: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, fontSize: TEXT_SIZE.body, fontWeight: '600' },
});

import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { DeleteButton, DraftNote, FormSection, TextSection, useFormColors } from '@/components/ui/form';
import { FormHeader } from '@/components/ui/header';
import { tabStop } from '@/components/ui/keyboard';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsRow } from '@/components/ui/settings';
import { SCREEN_EDGE, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { formatTime } from '@/domain/time/convertTime';
import { timeOfDay } from '@/domain/time/timeOfDay';
import { useGoBack } from '@/hooks/shell/useGoBack';
import { type AnchorParams, useAnchorForm } from './useAnchorForm';

const ICONS = ['⏰', '🌅', '🍳', '💼', '🍱', '🏠', '🍽️', '🌙', '☕', '🏃', '📚', '🎮', '🛁', '💪'];

/** Makes, changes and deletes one fixed point of the day. */
export function AnchorFormScreen(params: AnchorParams) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const goBack = useGoBack();
  const form = useAnchorForm(params);
  const [opened, setOpened] = useState<'time' | 'delete' | null>(null);
  const close = () => setOpened(null);
  const { title, icon, startTime } = form.state;
  return (
    <>
      <FormHeader
        title={t(form.isEditing ? 'routine.template.edit_anchor' : 'routine.template.add_anchor')}
        loading={form.isSaving}
        canSave={form.canSave}
        onSave={form.save}
        onBack={goBack}
      />
      <ScreenScroll>
        {form.isRestored ? <DraftNote onDiscard={form.discardDraft} style={{ marginTop: SPACE.s }} /> : null}
        <TextSection
          isLine
          label={t('routine.builder.anchor_title')}
          value={title}
          maxLength={100}
          placeholder={t('routine.builder.anchor_title')}
          onChange={form.setters.setTitle}
        />
        <FormSection title={t('routine.builder.start_time')}>
          <SettingsRow
            last
            icon="time-outline"
            label={t('routine.builder.start_time')}
            hint={startTime}
            onPress={() => setOpened('time')}
          />
        </FormSection>
        <FormSection title={t('routine.template.icon')}>
          <View style={styles.icons}>
            <View style={[styles.preview, { backgroundColor: well }]}>
              <Text allowFontScaling={false} style={styles.large}>
                {icon}
              </Text>
            </View>
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              <View role="radiogroup" aria-label={t('routine.template.icon')} style={styles.choices}>
                {ICONS.map((choice) => (
                  <Pressable
                    key={choice}
                    role="radio"
                    aria-label={choice}
                    aria-checked={choice === icon}
                    {...tabStop(choice === icon)}
                    onPress={() => form.setters.setIcon(choice)}
                    style={({ pressed }) => [
                      styles.choice,
                      choice === icon && { backgroundColor: withAlpha(colors.primary, 0x26) },
                      pressed && { opacity: 0.6 },
                    ]}
                  >
                    <Text allowFontScaling={false} style={styles.emoji}>
                      {choice}
                    </Text>
                  </Pressable>
                ))}
              </View>
            </ScrollView>
          </View>
        </FormSection>
        {form.isEditing ? (
          <View style={styles.delete}>
            <DeleteButton text={t('routine.template.delete_anchor')} onPress={() => setOpened('delete')} />
          </View>
        ) : null}
      </ScreenScroll>
      <DateTimePickerModal
        visible={opened === 'time'}
        mode="time"
        value={timeOfDay(startTime)}
        title={t('routine.builder.start_time')}
        confirmLabel={t('common.done')}
        cancelLabel={t('common.cancel')}
        onCancel={close}
        onConfirm={(picked) => {
          close();
          form.setters.setStartTime(formatTime(picked));
        }}
      />
      <ConfirmDialog
        visible={opened === 'delete'}
        type="danger"
        title={t('routine.template.delete_anchor')}
        message={t('routine.template.delete_anchor_confirm')}
        confirmText={t('common.delete')}
        cancelText={t('common.cancel')}
        onConfirm={form.remove}
        onCancel={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m },
  preview: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 28 },
  large: { fontSize: 30, lineHeight: 40 },
  choices: { flexDirection: 'row', gap: SPACE.xs },
  choice: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  emoji: { fontSize: 22, lineHeight: 30 },
  delete: { marginTop: SPACE.xl, marginHorizontal: SCREEN_EDGE },
});

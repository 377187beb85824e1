import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { DeleteButton, useHabitPaper } from '@/components/ui/form';
import { RADIUS, SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import type { SubscriptionForm } from '@/hooks/subscriptions/useSubscriptionForm';

/** Saves the form; under it, what takes its bill away. */
export function FormActions({ form }: { form: SubscriptionForm }) {
  const { t } = useLocalization();
  const { ink, inkText } = useHabitPaper();
  const [isAsked, setIsAsked] = useState(false);
  const { isEditing, handleSave, handleDelete, formData } = form;
  return (
    <View style={styles.actions}>
      <Pressable
        role="button"
        onPress={handleSave}
        style={({ pressed }) => [styles.save, { backgroundColor: ink }, pressed && { opacity: 0.8 }]}
      >
        <Text style={[styles.text, { color: inkText }]}>
          {t(isEditing ? 'subscription.form.update_subscription' : 'subscription.form.create_subscription')}
        </Text>
      </Pressable>
      {isEditing ? <DeleteButton text={t('common.delete')} onPress={() => setIsAsked(true)} /> : null}
      <ConfirmDialog
        visible={isAsked}
        type="danger"
        title={t('subscription.form.delete_confirm_title')}
        message={t('subscription.form.delete_confirm_message', { name: formData.name })}
        confirmText={t('subscription.form.delete')}
        cancelText={t('subscription.form.cancel')}
        onConfirm={() => {
          setIsAsked(false);
          handleDelete();
        }}
        onCancel={() => setIsAsked(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: SPACE.m, marginTop: SPACE.xl, marginHorizontal: SCREEN_EDGE },
  save: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 54,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.pill,
  },
  text: { fontSize: 17, fontWeight: '600', textAlign: 'center' },
});

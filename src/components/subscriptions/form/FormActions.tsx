import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { DeleteButton, MainButton } from '@/components/ui/form';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import type { SubscriptionForm } from '@/hooks/subscriptions/useSubscriptionForm';

/** Saves the form; under it, what takes its bill away. */
export function FormActions({ form }: { form: SubscriptionForm }) {
  const { t } = useLocalization();
  const [isAsked, setIsAsked] = useState(false);
  const { isEditing, handleSave, handleDelete, formData } = form;
  return (
    <View style={styles.actions}>
      <MainButton
        text={t(
          isEditing ? 'subscription.form.update_subscription' : 'subscription.form.create_subscription',
        )}
        busy={false}
        onPress={handleSave}
      />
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
});

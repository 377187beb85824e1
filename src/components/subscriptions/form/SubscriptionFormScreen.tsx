import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordFormPage } from '@/components/shell/RecordFormPage';
import { ConfirmDialog } from '@/components/ui/dialogs';
import {
  FeatureTipButton,
  FormSection,
  FormTip,
  formStyles,
  LimitedInput,
  useFeatureTipState,
  useFormColors,
} from '@/components/ui/form';
import { focusWithin } from '@/components/ui/keyboard';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { getCurrencyDisplay } from '@/domain/subscriptions/currencies';
import { keptPrice } from '@/domain/subscriptions/subscriptionForm';
import { type SubscriptionForm, useSubscriptionForm } from '@/hooks/subscriptions/useSubscriptionForm';
import { BillingSection } from './BillingSection';
import { CurrencyPicker } from './CurrencyPicker';
import { ReminderSettings } from './ReminderSettings';
import { withoutAsterisk } from './RequiredLabel';

/** Keeps an eye on one more bill, or edits one. */
export function SubscriptionFormScreen({ id, returnTo }: { id?: string; returnTo?: string }) {
  const { t } = useLocalization();
  const form = useSubscriptionForm(Number.parseInt([id].flat()[0] ?? '', 10) || 0, returnTo);
  const { isEditing } = form;
  const [isAsked, setIsAsked] = useState(false);
  return (
    <>
      <RecordFormPage
        // It leaves at once and is saved behind it.
        form={{ ...form, isSaving: false }}
        title={t(isEditing ? 'subscription.form.edit_title' : 'subscription.form.add_title')}
        loadingText={t('subscription.form.loading')}
        canSave
        onSave={form.handleSave}
        saveText={t(
          isEditing ? 'subscription.form.update_subscription' : 'subscription.form.create_subscription',
        )}
        onDelete={isEditing ? () => setIsAsked(true) : undefined}
      >
        <Fields form={form} />
      </RecordFormPage>
      <ConfirmDialog
        visible={isAsked}
        type="danger"
        title={t('subscription.form.delete_confirm_title')}
        message={t('subscription.form.delete_confirm_message', { name: form.formData.name })}
        confirmText={t('subscription.form.delete')}
        cancelText={t('subscription.form.cancel')}
        onConfirm={() => {
          setIsAsked(false);
          form.handleDelete();
        }}
        onCancel={() => setIsAsked(false)}
      />
    </>
  );
}

function Fields({ form }: { form: SubscriptionForm }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const tip = useFeatureTipState('subscription_form');
  const [isInPrice, setIsInPrice] = useState(false);
  const hasTips = !form.isEditing && tip.loaded;
  const { formData, setters } = form;
  const field = [formStyles.input, { color: colors.text, backgroundColor: well }];
  const label = (key: 'name_label' | 'price_label') => withoutAsterisk(t(`subscription.form.${key}`));
  return (
    <>
      <FormTip
        tips={[t('tips.subscription_form_0'), t('tips.subscription_form_1')]}
        visible={hasTips && tip.expanded}
        onDismiss={tip.collapse}
      />
      <FormSection
        title={t('subscription.form.name_label')}
        accessory={hasTips ? <FeatureTipButton size={18} onPress={tip.toggle} /> : null}
      >
        <View style={styles.inside}>
          <LimitedInput
            value={formData.name}
            onChangeText={setters.setName}
            maxLength={Math.max(50, formData.name.length)}
            aria-label={label('name_label')}
            returnKeyType="done"
            style={field}
          />
        </View>
      </FormSection>
      <FormSection title={t('subscription.form.price_label')}>
        <View style={[styles.inside, styles.price]}>
          <View
            {...focusWithin(setIsInPrice)}
            style={[
              styles.amount,
              { backgroundColor: well },
              isInPrice && [styles.focused, { outlineColor: colors.tint }],
            ]}
          >
            <Text style={[styles.symbol, { color: colors.textSecondary }]}>
              {getCurrencyDisplay(formData.currency).symbol}
            </Text>
            <LimitedInput
              value={formData.price}
              onChangeText={setters.setPrice}
              // What is kept of it is what then stands there.
              onBlur={() => setters.setPrice(keptPrice)}
              maxLength={Math.max(10, formData.price.length)}
              keyboardType="decimal-pad"
              aria-label={label('price_label')}
              placeholder="0.00"
              placeholderTextColor={colors.input.placeholder}
              returnKeyType="done"
              style={[formStyles.input, styles.amountField, { color: colors.text }]}
            />
          </View>
          <CurrencyPicker selectedCurrency={formData.currency} onCurrencyChange={setters.setCurrency} />
        </View>
      </FormSection>
      <BillingSection form={form} />
      {formData.billingCycle === 'once' || form.bill?.isActive === false ? null : (
        <ReminderSettings
          enabled={formData.renewalReminderEnabled}
          onEnabledChange={setters.setRenewalReminderEnabled}
          leadDays={formData.renewalReminderLeadDays}
          onLeadDaysChange={setters.setRenewalReminderLeadDays}
          time={formData.renewalReminderTime}
          onTimeChange={setters.setRenewalReminderTime}
        />
      )}
      <FormSection title={t('subscription.form.notes_label')}>
        <View style={styles.inside}>
          <LimitedInput
            multiline
            value={formData.notes}
            onChangeText={setters.setNotes}
            maxLength={Math.max(200, formData.notes.length)}
            aria-label={t('subscription.form.notes_label')}
            placeholder={t('subscription.form.notes_placeholder')}
            placeholderTextColor={colors.input.placeholder}
            style={[field, styles.notes]}
          />
        </View>
      </FormSection>
    </>
  );
}

const styles = StyleSheet.create({
  inside: { padding: SPACE.m },
  price: { flexDirection: 'row', gap: SPACE.s },
  amount: { flex: 1, flexDirection: 'row', alignItems: 'center', borderRadius: 16 },
  // The mark of the field alone would cut through the currency's sign.
  focused: { outlineWidth: 2, outlineStyle: 'solid', outlineOffset: 1 },
  symbol: { paddingLeft: 14, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  amountField: { flex: 1, minWidth: 0, paddingLeft: SPACE.s, outlineWidth: 0 },
  notes: { minHeight: 92, lineHeight: 22, textAlignVertical: 'top' },
});

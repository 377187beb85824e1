import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { useSubscriptionPrivacyStore } from '@/store/subscriptions/subscriptionPrivacy';
import { EyeGlyph } from './EyeGlyph';
import { RoundButton } from './RoundButton';

/** Hides the amounts on all screens of the bills, and shows them again. */
export function HideAmountsButton() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { amountsHidden, toggleAmountsHidden } = useSubscriptionPrivacyStore();
  return (
    <RoundButton
      label={t(amountsHidden ? 'subscription.privacy.show' : 'subscription.privacy.hide')}
      onPress={toggleAmountsHidden}
    >
      <EyeGlyph closed={amountsHidden} color={colors.text} glint={colors.background} />
    </RoundButton>
  );
}

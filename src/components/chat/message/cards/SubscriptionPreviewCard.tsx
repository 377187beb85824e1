import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { RoundedGlyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { formatPrice } from '@/domain/subscriptions/currencies';
import { renewalLabel } from '@/domain/subscriptions/renewalLabel';
import type { SubscriptionCardData } from '@/domain/subscriptions/subscriptionCard';
import { useToday } from '@/hooks/calendar/useToday';
import type { MessageKey } from '@/i18n';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props extends Omit<SubscriptionCardData, 'isActive' | 'actionType'> {
  subscriptionName: string;
  isActive?: boolean;
  actionType?: string;
  onPress?: () => void;
}

export function SubscriptionPreviewCard({
  subscriptionName,
  price,
  currency,
  billingCycle,
  startDate,
  nextBillingDate,
  iconName,
  iconColor,
  isActive = true,
  actionType = '',
  onPress,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const today = useToday();
  if (!subscriptionName?.trim()) {
    console.warn('[SubscriptionPreviewCard] 订阅名称为空，跳过渲染');
    return null;
  }
  const cycle = CYCLES[billingCycle];
  const label = isActive ? LABELS[actionType] : 'chat.preview.subscription.cancelled';
  return (
    <CardFrame onPress={onPress}>
      <CardRow
        icon={{
          name: (iconName || 'repeat-outline') as RoundedGlyph,
          color: isActive ? iconColor || colors.accent.purple : colors.textSecondary,
        }}
        title={subscriptionName}
        isDone={!isActive}
      >
        <CardLabels>
          <CardLabel text={t(label ?? 'chat.preview.subscription.subscription_created')} />
          <CardLabel isNumber text={`${formatPrice(price, currency)} / ${cycle ? t(cycle) : billingCycle}`} />
          {isActive && billingCycle !== 'once' ? (
            <Renewal key={today} {...{ billingCycle, startDate, nextBillingDate }} />
          ) : null}
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}

/** Counts the days from now, so each day has its own. */
function Renewal(billing: Parameters<typeof renewalLabel>[0]) {
  const { t } = useLocalization();
  return <CardLabel text={renewalLabel(billing, t)} />;
}

const LABELS: Record<string, MessageKey | undefined> = {
  SUBSCRIPTION_CANCELLED: 'chat.preview.subscription.cancelled',
  SUBSCRIPTION_UPDATED: 'chat.preview.subscription.subscription_updated',
  SUBSCRIPTION_RENEWAL_REMINDER: 'chat.preview.subscription.renewal_reminder',
  SUBSCRIPTIONS_QUERIED: 'chat.preview.subscription.subscription_queried',
};

const CYCLES: Record<string, MessageKey | undefined> = {
  monthly: 'chat.preview.subscription.monthly',
  yearly: 'chat.preview.subscription.yearly',
  weekly: 'chat.preview.subscription.weekly',
  once: 'subscription.billing_cycles.once',
};

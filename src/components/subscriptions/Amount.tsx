import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { fittingSize, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { splitAmount } from '@/domain/subscriptions/currencies';
import { useSubscriptionPrivacyStore } from '@/store/subscriptions/subscriptionPrivacy';

interface Props {
  amount: number;
  currency: string;
  /** Of the whole part; what stands around it is smaller. */
  size: number;
  /** The width that it has to fit into. */
  room?: number;
  /** Left out where only the whole part counts. */
  isExact?: boolean;
  /** "/mo" */
  unit?: string;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** An amount of money in one line, without its digits while the user hides them. */
export function Amount({ amount, currency, size, room, isExact = false, unit, color, style }: Props) {
  const { colors } = useThemeContext();
  const isHidden = useSubscriptionPrivacyStore(({ amountsHidden }) => amountsHidden);
  const { symbol, whole, fraction } = splitAmount(amount, currency, isHidden);
  const text = symbol + whole + (isExact ? fraction : '') + (unit ?? '');
  const fitting = room ? fittingSize(text, room, size, 0.6 * size) : size;
  // Small text is not made smaller still.
  const part = (share: number) => ({
    fontSize: fitting > TEXT_SIZE.title ? Math.round(share * fitting) : fitting,
  });
  const small = { ...part(0.6), color: color ?? colors.textSecondary };
  return (
    <Text
      numberOfLines={1}
      style={[{ color: color ?? colors.text, fontSize: fitting, fontWeight: '700' }, style]}
    >
      <Text style={part(0.8)}>{symbol}</Text>
      <Text style={isHidden && [part(0.8), styles.masked]}>{whole}</Text>
      {isExact && fraction ? <Text style={small}>{fraction}</Text> : null}
      {unit ? <Text style={[small, styles.unit]}>{unit}</Text> : null}
    </Text>
  );
}

const styles = StyleSheet.create({ masked: { letterSpacing: 2 }, unit: { fontWeight: '500' } });

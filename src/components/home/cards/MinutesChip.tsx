import { Text, View } from 'react-native';
import { whatsNextStyles as styles } from '@/components/ui/whatsNext/whatsNextStyles';
import type { Translate } from '@/i18n';
import { formatMinutes } from './cardWords';

/** How long a card takes. */
export function MinutesChip({ minutes, t }: { minutes: number; t: Translate }) {
  const time = formatMinutes(minutes, t);
  if (!time) return null;
  return (
    <View style={styles.cardChip}>
      <Text style={styles.cardChipTextStrong}>{time.number}</Text>
      <Text style={styles.cardChipText}>{time.unit}</Text>
    </View>
  );
}

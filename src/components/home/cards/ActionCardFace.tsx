import { StyleSheet, Text, View } from 'react-native';
import { getCardIllustration, Illustration } from '@/components/ui/illustrations';
import { whatsNextStyles as shared } from '@/components/ui/whatsNext/whatsNextStyles';
import type { ActionCard } from '@/domain/home/actionCard';
import type { Translate } from '@/i18n';
import { cardTypeLabel, energyOfCard } from './cardWords';
import { MinutesChip } from './MinutesChip';

interface Props {
  card: ActionCard;
  cardWidth: number;
  cardHeight: number;
  t: Translate;
}

/** The large face of a card: a picture, what to do, and why now. */
export function ActionCardFace({ card, cardWidth, cardHeight, t }: Props) {
  const energy = energyOfCard(card, t);
  const pictureHeight = Math.min(cardWidth * 0.9, cardHeight * 0.6);
  return (
    <View style={[shared.card, { width: cardWidth, height: cardHeight }]}>
      <View style={[shared.cardIllustrationWrap, { height: pictureHeight }]}>
        <Illustration picture={getCardIllustration(card)} style={shared.cardIllustration} />
        <View style={shared.cardChipsRow}>
          <View style={shared.cardChips}>
            <View style={shared.cardChip}>
              <Text style={shared.cardChipText}>{cardTypeLabel(card, t)}</Text>
            </View>
            {energy ? (
              <View style={[shared.cardChip, styles.energy]}>
                <View style={[shared.energyDot, { backgroundColor: energy.color }]} />
                <Text style={shared.cardChipText}>{energy.label}</Text>
              </View>
            ) : null}
          </View>
          <MinutesChip minutes={card.estimatedMinutes} t={t} />
        </View>
      </View>
      <View style={shared.cardBody}>
        <Text role="heading" numberOfLines={2} style={shared.cardTitle}>
          {card.title}
        </Text>
        {card.whyNow ? (
          <Text numberOfLines={4} style={shared.cardWhyText}>
            {card.whyNow}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ energy: { alignItems: 'center' } });

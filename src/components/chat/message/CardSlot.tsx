import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { styles } from './styles';
import type { CardHandlers, CardVisibility } from './types';

export interface CardsProps {
  metadata: ChatMessageMetadata;
  visibility: CardVisibility;
  handlers: CardHandlers;
}

interface CardSlotProps {
  /** The kind of its card. */
  name: string;
  isBatch?: boolean;
  children: ReactNode;
}

/** A card's place. Its key says what the card is about: with another one it begins afresh. */
export function CardSlot({ name, isBatch = false, children }: CardSlotProps) {
  return (
    <View testID={`card-${name}`} style={isBatch ? styles.batchCardContainer : styles.cardContainer}>
      {children}
    </View>
  );
}

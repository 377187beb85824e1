import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionCardFace } from '@/components/home/cards/ActionCardFace';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { GlassButton, WHATS_NEXT_BUTTON } from '@/components/ui/whatsNext';
import { whatsNextStyles as styles } from '@/components/ui/whatsNext/whatsNextStyles';
import type { NextActionCard, WhatsNextEnergy } from '@/domain/home/actionCard';
import { cardSizeIn } from '@/domain/home/cardSize';
import type { useNextCardActions } from '@/hooks/home/useNextCardActions';
import { SwipeCard } from './SwipeCard';
import { SwipeChoiceDialog } from './SwipeChoiceDialog';
import { useCardSwipe } from './useCardSwipe';
import { WhatsNextEnergyBar } from './WhatsNextEnergyBar';

interface Props {
  next: NextActionCard;
  energy: WhatsNextEnergy | null;
  actions: Pick<ReturnType<typeof useNextCardActions>, 'busy' | 'handleDone' | 'handleSkip'>;
  onStart: () => void;
}

/** The card, which can be pushed away, with the energy above it and its two buttons below. */
export function Deck({ next, energy, actions, onStart }: Props) {
  const router = useRouter();
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const hasRoom = window.width >= 360;
  const { card } = next;
  const { cardWidth, cardHeight } = cardSizeIn({ ...window, top, bottom }, energy !== null);
  // The question ends with its card, which may be done elsewhere meanwhile.
  const [askedAbout, setAskedAbout] = useState<string | null>(null);
  const isChoosing = askedAbout === card.cardId;
  const swipe = useCardSwipe(card.cardId, window.width, () => setAskedAbout(card.cardId));
  const { busy, handleDone, handleSkip } = actions;
  const button = WHATS_NEXT_BUTTON[currentTheme];

  async function finish() {
    setAskedAbout(null);
    if (!(await handleDone())) swipe.bringBack();
  }

  return (
    <View style={[styles.content, { paddingBottom: bottom + SPACE.l, gap: SPACE.m }]}>
      {energy ? <WhatsNextEnergyBar energy={energy} onPress={() => router.push('/body-battery')} /> : null}
      <View style={styles.stack}>
        <SwipeCard swipe={swipe} label={card.title}>
          <ActionCardFace card={card} cardWidth={cardWidth} cardHeight={cardHeight} t={t} />
        </SwipeCard>
      </View>
      <View style={styles.actions}>
        <GlassButton
          label={t('whats_next.did_it')}
          icon={hasRoom ? 'checkmark' : undefined}
          variant="regular"
          textColor={button.text}
          disabled={busy !== null}
          style={styles.secondaryActionFlex}
          fallbackStyle={[styles.secondaryActionFallback, { borderColor: button.outline }]}
          onPress={finish}
        />
        <GlassButton
          label={t('whats_next.start')}
          icon={hasRoom ? 'play' : undefined}
          tintColor={button.solidBg}
          onTintColor={button.solidText}
          disabled={busy !== null}
          style={styles.primaryActionFlex}
          onPress={onStart}
        />
      </View>
      <OnceOpened isOpen={isChoosing}>
        <SwipeChoiceDialog
          visible={isChoosing}
          cardTitle={card.title}
          onPutOff={() => {
            setAskedAbout(null);
            void handleSkip();
          }}
          onDone={finish}
          onClose={() => {
            setAskedAbout(null);
            swipe.bringBack();
          }}
        />
      </OnceOpened>
    </View>
  );
}

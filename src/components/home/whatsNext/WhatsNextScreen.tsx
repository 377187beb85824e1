import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { WHATS_NEXT_PAGE_BG } from '@/components/ui/whatsNext';
import { WhatsNextLoading } from '@/components/ui/whatsNext/WhatsNextLoading';
import { whatsNextStyles as styles } from '@/components/ui/whatsNext/whatsNextStyles';
import { useDeckEnergy } from '@/hooks/home/useDeckEnergy';
import { takeIntoDeepFocus, useNextCardActions } from '@/hooks/home/useNextCardActions';
import { useWhileInFront } from '@/hooks/shell/useWhileInFront';
import { pause } from '@/platform/clock';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { bringCard } from '@/sync/home/nextCard';
import { Deck } from './Deck';
import { WhatsNextEmptyState } from './WhatsNextEmptyState';
import { WhatsNextHeader } from './WhatsNextHeader';

/** Long enough to be seen, so that the way into the focus is a step of its own. */
const PREPARING_MS = 650;

/** "What's next?": one card at a time, to be done, put off or begun. `from` names the screen that opened it. */
export function WhatsNextScreen({ from }: { from?: string | undefined }) {
  const router = useRouter();
  const whileInFront = useWhileInFront();
  const { currentTheme } = useThemeContext();
  const { t } = useLocalization();
  const isLoading = useActionCardFocusStore((state) => state.deckLoading !== false);
  const actions = useNextCardActions();
  const { next, busy, handleFocus, handleRequest } = actions;
  const energy = useDeckEnergy(next);
  const [isPreparing, setIsPreparing] = useState(false);
  useEffect(bringCard, []);

  /** From the calm home screen the way leads into the calm focus, whatever the card is about. */
  async function begin() {
    if (from !== 'home') return handleFocus();
    if (!next) return;
    setIsPreparing(true);
    await Promise.all([takeIntoDeepFocus(next), pause(PREPARING_MS)]);
    setIsPreparing(false);
    whileInFront(() => router.push('/deep-focus'));
  }

  const page = [styles.container, { backgroundColor: WHATS_NEXT_PAGE_BG[currentTheme] }];
  if (isPreparing || busy === 'focus' || (!next && (isLoading || busy))) {
    return (
      <View style={page}>
        <WhatsNextHeader showTitle={false} />
        <View style={[styles.fullscreenCenter, { pointerEvents: 'none' }]}>
          <WhatsNextLoading />
        </View>
      </View>
    );
  }
  return (
    <View style={page}>
      <WhatsNextHeader />
      {next ? (
        <Deck next={next} energy={energy} actions={actions} onStart={begin} />
      ) : (
        <WhatsNextEmptyState buttonLabel={t('whats_next.generate_cards')} onPress={handleRequest} />
      )}
    </View>
  );
}

import { router } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { getCardIllustration, Illustration } from '@/components/ui/illustrations';
import { SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { TEAL_TIP_PALETTE } from '@/components/ui/whatsNext';
import { TealTipCard } from '@/components/ui/whatsNext/TealTipCard';
import { WhatsNextLoading } from '@/components/ui/whatsNext/WhatsNextLoading';
import type { ActionCard } from '@/domain/home/actionCard';
import { useNextCardActions } from '@/hooks/home/useNextCardActions';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { MinutesChip } from './MinutesChip';

/** The next card in small, for the pages of other screens; `fill` lets it take their height. */
export function WhatsNextCard({ fill = false }: { fill?: boolean }) {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const isLoading = useActionCardFocusStore((state) => state.deckLoading !== false);
  const { card, busy, handleDone, handleFocus, handleRequest } = useNextCardActions();
  const palette = TEAL_TIP_PALETTE[currentTheme];

  if (!card && isLoading) {
    return (
      <View style={[styles.card, styles.loading, { backgroundColor: palette.surface }, fill && styles.fill]}>
        <WhatsNextLoading />
        <Text style={[styles.loadingText, { color: palette.ink }]}>{t('whats_next.generating_title')}</Text>
      </View>
    );
  }
  if (!card) {
    return (
      <TealTipCard
        icon="footprints"
        title={t('home.whats_next')}
        description={t('home.whats_next_sub')}
        buttonLabel={t('whats_next.generate_cards')}
        isDark={currentTheme === 'dark'}
        onPress={handleRequest}
        style={fill && styles.centred}
      />
    );
  }
  return (
    <View style={[styles.card, { backgroundColor: palette.surface }, fill && styles.fill]}>
      <CardFace card={card} fill={fill} />
      <View style={styles.buttons}>
        <CardButton
          label={t('whats_next.did_it')}
          color={palette.ink}
          background={withAlpha(palette.ink, 0x1f)}
          isWorking={busy === 'done'}
          disabled={busy !== null}
          onPress={handleDone}
        />
        <CardButton
          label={t('whats_next.go_focus')}
          color={palette.surface}
          background={palette.ink}
          isWorking={busy === 'focus'}
          disabled={busy !== null}
          onPress={handleFocus}
        />
      </View>
    </View>
  );
}

/** Where the card fills its place, the picture takes what the words and the buttons leave. */
function CardFace({ card, fill }: { card: ActionCard; fill: boolean }) {
  const { t } = useLocalization();
  const { ink } = TEAL_TIP_PALETTE[useThemeContext().currentTheme];
  return (
    <Pressable
      role="button"
      aria-label={card.title}
      onPress={() => router.push('/whats-next')}
      style={({ pressed }) => [styles.face, pressed && styles.pressed]}
    >
      <View style={fill ? styles.rest : styles.strip}>
        <Illustration picture={getCardIllustration(card)} cutAtTop="25%" style={styles.picture} />
        <View style={styles.minutes}>
          <MinutesChip minutes={card.estimatedMinutes} t={t} />
        </View>
      </View>
      <Text numberOfLines={2} style={[styles.title, { color: ink }]}>
        {card.title}
      </Text>
    </Pressable>
  );
}

interface CardButtonProps {
  label: string;
  color: string;
  background: string;
  isWorking: boolean;
  disabled: boolean;
  onPress: () => void;
}

function CardButton({ label, color, background, isWorking, disabled, onPress }: CardButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isWorking}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: background }, pressed && styles.pressed]}
    >
      {isWorking ? (
        <Spinner size={18} color={color} />
      ) : (
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.buttonText, { color }]}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 24, overflow: 'hidden' },
  fill: { flex: 1 },
  centred: { marginVertical: 'auto' },
  loading: { minHeight: 220, alignItems: 'center', justifyContent: 'center', gap: SPACE.s },
  loadingText: { fontSize: 15, fontWeight: '600', textAlign: 'center', paddingHorizontal: SPACE.l },
  face: { flexGrow: 1, flexShrink: 1 },
  strip: { height: 170 },
  rest: { flex: 1, minHeight: 84 },
  picture: { width: '100%', height: '100%' },
  minutes: { position: 'absolute', top: SPACE.m, right: SPACE.m },
  title: {
    fontSize: 17,
    fontWeight: '700',
    lineHeight: 23,
    paddingHorizontal: SPACE.l,
    paddingTop: SPACE.m,
  },
  buttons: { flexDirection: 'row', gap: SPACE.s, padding: SPACE.m },
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACE.m,
    borderRadius: 22,
  },
  buttonText: { fontSize: 15, fontWeight: '600' },
  pressed: { opacity: 0.8 },
});

import { Text, View } from 'react-native';
import { getCardIllustration, Illustration } from '@/components/ui/illustrations';
import { useThemeContext } from '@/components/ui/theme';
import { GlassButton, WHATS_NEXT_BUTTON, WHATS_NEXT_PAGE_BG } from '@/components/ui/whatsNext';
import { TealTipCard } from '@/components/ui/whatsNext/TealTipCard';
import { WhatsNextLoading } from '@/components/ui/whatsNext/WhatsNextLoading';
import { whatsNextStyles as styles } from '@/components/ui/whatsNext/whatsNextStyles';
import { SampleGroup } from '../Sample';

const card = getCardIllustration({ cardId: 'sheet', cardType: 'EXERCISE', imageTag: 'walking' });

/** The paper card stays paper in the dark; the page and the buttons around it change. */
export function WhatsNextSamples() {
  const { currentTheme } = useThemeContext();
  const button = WHATS_NEXT_BUTTON[currentTheme];
  return (
    <SampleGroup title="What's next" from="@/components/ui/whatsNext">
      <View style={{ gap: 20, padding: 20, backgroundColor: WHATS_NEXT_PAGE_BG[currentTheme] }}>
        <View style={styles.card}>
          <View style={[styles.cardIllustrationWrap, { height: 240 }]}>
            <Illustration picture={card} style={styles.cardIllustration} />
            <View style={styles.cardChipsRow}>
              <View style={styles.cardChips}>
                <View style={styles.cardChip}>
                  <Text style={styles.cardChipText}>Exercise</Text>
                </View>
              </View>
              <View style={styles.cardChip}>
                <Text style={styles.cardChipTextStrong}>10</Text>
                <Text style={styles.cardChipText}>min</Text>
              </View>
            </View>
          </View>
          <View style={styles.cardBody}>
            <Text style={styles.cardTitle}>Walk once around the block</Text>
            <Text style={styles.cardWhyText}>You have been sitting since lunch, and the sun is out.</Text>
          </View>
        </View>
        <View style={styles.actions}>
          <GlassButton
            label="I did it"
            variant="regular"
            textColor={button.text}
            style={styles.secondaryActionFlex}
            fallbackStyle={[styles.secondaryActionFallback, { borderColor: button.outline }]}
            onPress={() => {}}
          />
          <GlassButton
            label="Start"
            tintColor={button.solidBg}
            onTintColor={button.solidText}
            style={styles.primaryActionFlex}
            onPress={() => {}}
          />
        </View>
        <TealTipCard
          icon="footprints"
          title="What's next?"
          description="The most important thing right now, one at a time"
          buttonLabel="Pick a few for me"
          isDark={currentTheme === 'dark'}
          onPress={() => {}}
          onDismiss={() => {}}
          closeLabel="Close"
        />
        <WhatsNextLoading />
      </View>
    </SampleGroup>
  );
}

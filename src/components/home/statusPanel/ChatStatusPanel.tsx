import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { MoodLogModal } from '@/components/health/mood/MoodLogModal';
import { WaterLogModal } from '@/components/health/water/WaterLogModal';
import { WhatsNextCard } from '@/components/home/cards/WhatsNextCard';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DottedPager } from '@/components/ui/tabs';
import { getChatBackground, SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { WATER_TARGET_ML } from '@/domain/health/targets';
import { useStatusPanelDay } from '@/hooks/home/useStatusPanelDay';
import { StatusPanelHealthCard } from './StatusPanelHealthCard';

/** Hangs over the top of the main conversation: what is next, and how the user is today. */
export function ChatStatusPanel() {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { moodScore, waterMl, bodyBattery, logMood, pour } = useStatusPanelDay();
  const [sheet, setSheet] = useState<'mood' | 'water' | null>(null);
  const close = () => setSheet(null);
  return (
    <Animated.View
      entering={FadeInUp.duration(220)}
      exiting={FadeOutUp.duration(220)}
      style={[
        styles.panel,
        { backgroundColor: getChatBackground(currentTheme === 'dark', colors.background) },
      ]}
    >
      <DottedPager
        dotColor={colors.primary}
        pageStyle={styles.page}
        pages={[
          { label: t('home.whats_next'), content: <WhatsNextCard fill /> },
          {
            label: t('navigation.health'),
            content: (
              <StatusPanelHealthCard
                moodScore={moodScore}
                waterMl={waterMl}
                targetMl={WATER_TARGET_ML}
                bodyBattery={bodyBattery}
                onMoodPress={() => setSheet('mood')}
                onWaterPress={() => setSheet('water')}
              />
            ),
          },
        ]}
      />
      <View>
        <MoodLogModal
          visible={sheet === 'mood'}
          onClose={close}
          onSelect={(score) => {
            close();
            void logMood(score);
          }}
        />
        <WaterLogModal
          visible={sheet === 'water'}
          intakeMl={waterMl}
          targetMl={WATER_TARGET_ML}
          onPour={({ ml }) => pour(ml)}
          onClose={close}
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: SCREEN_EDGE,
    paddingTop: SPACE.s,
    paddingBottom: SPACE.m,
    borderBottomLeftRadius: 28,
    borderBottomRightRadius: 28,
    boxShadow: '0 12px 24px rgba(61, 46, 31, 0.12)',
  },
  page: { height: 258 },
});

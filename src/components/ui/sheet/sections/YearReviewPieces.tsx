import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  CardBase,
  CardTitle,
  PageIndicator,
  StatNumber,
  StoryProgressBar,
  useBlockExplosionAnimation,
  useCardAnimation,
  useCardSlideAnimation,
  useHeatmapDominoAnimation,
  useKeywordScatterAnimation,
  useMedalAnimation,
  YEAR_REVIEW_THEME,
} from '@/components/reports/yearReview';
import { YearReviewBanner } from '@/components/reports/yearReview/YearReviewBanner';
import { SampleRow, ShowButton } from '../Sample';

/** What a card of the year in review can be made of besides the story's own. */
export function YearReviewPieces() {
  const [isActive, setIsActive] = useState(true);
  return (
    <>
      <YearReviewBanner dismissible={false} />
      <CardBase>
        <View style={look.pieces}>
          <CardTitle text="A sheet of paper" />
          <StoryProgressBar current={1} total={6} />
          <StatNumber
            size="small"
            value={1284}
            unit="hours"
            label="Small"
            color={YEAR_REVIEW_THEME.textPrimary}
          />
          <PageIndicator current={1} total={6} />
          <Entrances isActive={isActive} />
        </View>
      </CardBase>
      <SampleRow>
        <ShowButton text="Let them enter" selected={isActive} onPress={() => setIsActive(!isActive)} />
      </SampleRow>
    </>
  );
}

function Entrances({ isActive }: { isActive: boolean }) {
  const { createAnimatedStyle, ...card } = useCardAnimation({ isActive });
  const styles = {
    title: card.titleStyle,
    'main figure': card.mainStatStyle,
    picture: card.visualStyle,
    'second line': card.secondaryStyle,
    footnote: card.footnoteStyle,
    'from the left': createAnimatedStyle({ initialTranslateX: -100, initialTranslateY: 0 }),
    medal: useMedalAnimation(isActive),
    'heat map': useHeatmapDominoAnimation(isActive, 5, 10),
    keyword: useKeywordScatterAnimation(isActive, 0, true),
    block: useBlockExplosionAnimation(isActive, 4),
    'from below': useCardSlideAnimation(isActive, 0),
    'from above': useCardSlideAnimation(isActive, 1, 'top'),
  };
  return (
    <View style={look.entrances}>
      {Object.entries(styles).map(([name, style]) => (
        <Animated.View key={name} style={[look.entrance, style]}>
          <Text style={look.name}>{name}</Text>
        </Animated.View>
      ))}
    </View>
  );
}

const look = StyleSheet.create({
  pieces: { gap: 16 },
  entrances: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  entrance: { padding: 12, borderRadius: 12, backgroundColor: YEAR_REVIEW_THEME.accentLight },
  name: { fontSize: 14, color: YEAR_REVIEW_THEME.textPrimary },
});

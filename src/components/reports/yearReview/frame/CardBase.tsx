import { type StoryPlace, useArrival } from '../motion/arrival';
import { type CardFrameProps, PaperSheet } from './PaperSheet';
import { StoryPage } from './StoryPage';

/** A sheet that floats, or a whole page of the story. */
export type CardVariant = 'card' | 'fullscreen';

interface CardBaseProps extends StoryPlace, Omit<CardFrameProps, 'arrival'> {
  variant?: CardVariant;
}

/** What each card of the year in review is drawn on. */
export function CardBase({ ref, style, variant = 'card', children, ...place }: CardBaseProps) {
  const Frame = variant === 'fullscreen' ? StoryPage : PaperSheet;
  return (
    <Frame ref={ref} style={style} arrival={useArrival(place)}>
      {children}
    </Frame>
  );
}

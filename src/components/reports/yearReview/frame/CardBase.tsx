import type { ReactNode, Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { type Page, type StoryPlace, useArrival } from '../motion/arrival';
import { PaperSheet } from './PaperSheet';
import { StoryPage } from './StoryPage';

/** A sheet that floats, or a whole page of the story. */
export type CardVariant = 'card' | 'fullscreen';

interface CardBaseProps extends StoryPlace {
  /** Can be drawn into a picture. */
  ref?: Ref<View>;
  /** Holds over the frame's own. */
  style?: StyleProp<ViewStyle>;
  variant?: CardVariant;
  children: ReactNode;
}

export type CardFrameProps = Pick<CardBaseProps, 'ref' | 'style' | 'children'> & Pick<Page, 'arrival'>;

/** What each card of the year in review is drawn on. */
export function CardBase({ ref, style, variant = 'card', children, ...place }: CardBaseProps) {
  const Frame = variant === 'fullscreen' ? StoryPage : PaperSheet;
  return (
    <Frame ref={ref} style={style} arrival={useArrival(place)}>
      {children}
    </Frame>
  );
}

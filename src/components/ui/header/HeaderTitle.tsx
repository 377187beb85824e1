import { HeaderTitle as RouterTitle } from 'expo-router/react-navigation';
import { type ColorValue, StyleSheet, useWindowDimensions } from 'react-native';
import { headerTitleSize } from './headerTitleSize';

export interface HeaderTitleProps {
  children: string;
  tintColor?: ColorValue;
  /** What the buttons at both its sides take together; left out, there is one at each. */
  sides?: number;
}

/** A button and its distance to the edge; both sides keep it free, so that the title stays in the middle. */
const SIDE = 48;
/** The `sides` of a title in the middle with two buttons at its right. */
export const SIDES_OF_TWO = 2 * (SIDE + 44);

/** The title of a screen. A long one gets smaller letters, then a second line, before anything is cut off. */
export function HeaderTitle({ children, tintColor, sides = 2 * SIDE }: HeaderTitleProps) {
  const room = useWindowDimensions().width - sides;
  const fontSize = headerTitleSize(children, room);
  return (
    <RouterTitle
      tintColor={tintColor}
      numberOfLines={2}
      maxFontSizeMultiplier={1.2}
      style={[styles.title, { fontSize, lineHeight: fontSize + 4, maxWidth: room }]}
    >
      {children}
    </RouterTitle>
  );
}

/** Leaves room for two buttons. */
export function TitleBesideTwo(props: HeaderTitleProps) {
  return <HeaderTitle {...props} sides={SIDES_OF_TWO} />;
}

const styles = StyleSheet.create({ title: { fontWeight: '600', textAlign: 'center' } });

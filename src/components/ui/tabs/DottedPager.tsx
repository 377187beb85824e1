import { type ReactNode, useDeferredValue, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tabStop } from '@/components/ui/keyboard';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { SwipeTabPager } from './SwipeTabPager';

interface DottedPage {
  /** For those who can't see the page that a dot stands for. */
  label: string;
  content: ReactNode;
}

interface Props {
  pages: DottedPage[];
  /** Of the shown page's dot, in place of the texts' colour. */
  dotColor?: string;
  pageStyle?: StyleProp<ViewStyle>;
}

/** Pages side by side that are swiped, or chosen by the dot of each. */
export function DottedPager({ pages, dotColor, pageStyle }: Props) {
  const { colors } = useThemeContext();
  const [index, setIndex] = useState(0);
  // The screen around them comes first.
  const isDrawn = useDeferredValue(true, false);
  return (
    <View>
      <SwipeTabPager
        index={index}
        onIndexChange={setIndex}
        pages={pages.map(({ label, content }) => (
          <View key={label} style={pageStyle}>
            {isDrawn ? content : null}
          </View>
        ))}
      />
      <View role="tablist" style={[styles.dots, { backgroundColor: withAlpha(colors.text, 0x0a) }]}>
        {pages.map(({ label }, at) => (
          <Pressable
            key={label}
            role="tab"
            {...tabStop(at === index)}
            aria-label={label}
            aria-selected={at === index}
            hitSlop={{ top: 14, bottom: 14, left: 3, right: 3 }}
            onPress={() => setIndex(at)}
            style={[
              styles.dot,
              { backgroundColor: at === index ? (dotColor ?? colors.text) : withAlpha(colors.text, 0x33) },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 7,
    height: 20,
    paddingHorizontal: 8,
    marginTop: 8,
    borderRadius: 10,
  },
  dot: { width: 7, height: 7, borderRadius: 3.5 },
});

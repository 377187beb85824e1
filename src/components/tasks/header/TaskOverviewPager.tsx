import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwipeTabPager } from '@/components/ui/tabs';
import { useThemeContext, withAlpha } from '@/components/ui/theme';

/** Pages side by side, with a dot for each; a single one stands by itself. */
export function TaskOverviewPager({ pages }: { pages: ReactNode[] }) {
  const { colors } = useThemeContext();
  const [index, setIndex] = useState(0);
  if (pages.length < 2) return pages[0] ?? null;
  return (
    <View>
      <SwipeTabPager
        index={index}
        onIndexChange={setIndex}
        pages={pages.map((page) => (
          <View key={pages.indexOf(page)} style={styles.page}>
            {page}
          </View>
        ))}
      />
      <View style={[styles.dots, { backgroundColor: withAlpha(colors.text, 0x0a) }]}>
        {pages.map((_, at) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is known by its place
            key={at}
            style={[
              styles.dot,
              { backgroundColor: at === index ? colors.text : withAlpha(colors.text, 0x33) },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { minHeight: 300 },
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

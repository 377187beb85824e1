/*
 * Shows the segmented tabs and a pager to swipe. The numbered buttons and the pager share one
 * index, so a press moves the page and a swipe moves the selected button. The segments keep a
 * value of their own and do not affect the pages.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedTabs, SwipeTabPager } from '@/components/ui/tabs';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { Caption, SampleGroup, SampleRow, ShowButton } from '../Sample';

/**
 * The as const keeps the literal names, from which the type of the segment state is taken. Without
 * it that type would be a plain string.
 */
const SEGMENTS = ['To do', 'Done'] as const;
/**
 * One, three and two lines, so the pages differ in height. The texts serve as keys for buttons and
 * pages and must stay distinct.
 */
const PAGES = ['One line', 'Some\nmore\nlines', 'Two\nlines'];

export function TabSamples() {
  const { colors } = useThemeContext();
  const [index, setIndex] = useState(0);
  const [segment, setSegment] = useState<(typeof SEGMENTS)[number]>('To do');
  return (
    <SampleGroup title="Tabs, and pages to swipe" from="@/components/ui/tabs">
      <SegmentedTabs value={segment} options={SEGMENTS} onChange={setSegment} style={styles.pager} />
      <SampleRow>
        {PAGES.map((text, at) => (
          <ShowButton key={text} text={`${at + 1}`} selected={at === index} onPress={() => setIndex(at)} />
        ))}
      </SampleRow>
      <View style={styles.pager}>
        <SwipeTabPager
          index={index}
          onIndexChange={setIndex}
          pages={PAGES.map((text) => (
            <View key={text} style={[styles.page, { backgroundColor: colors.card.background }]}>
              <Caption text={text} />
            </View>
          ))}
        />
      </View>
    </SampleGroup>
  );
}

const styles = StyleSheet.create({
  pager: { marginHorizontal: SCREEN_EDGE },
  page: { padding: SPACE.l, borderRadius: SPACE.l },
});

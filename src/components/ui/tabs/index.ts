export { type DottedPage, DottedPager } from './DottedPager';
export { SegmentedTabs, type SegmentedTabsProps } from './SegmentedTabs';
export { SwipeTabPager, type SwipeTabPagerProps } from './SwipeTabPager';
export { type TabOption, TabSelector, type TabSelectorProps } from './TabSelector';

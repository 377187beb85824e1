export { DottedPager } from './DottedPager';
export { SegmentedTabs } from './SegmentedTabs';
export { SwipeTabPager } from './SwipeTabPager';
export { TabSelector } from './TabSelector';

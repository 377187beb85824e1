export { SwipeTabPager, type SwipeTabPagerProps } from './SwipeTabPager';
export { type TabOption, TabSelector, type TabSelectorProps } from './TabSelector';

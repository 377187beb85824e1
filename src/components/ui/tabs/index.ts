export { SwipeTabPager, type SwipeTabPagerProps } from './SwipeTabPager';

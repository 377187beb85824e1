import type { ViewProps } from 'react-native';

/** What the Escape key does while the focus is within a view. A phone has its back key, see `useStepBack`. */
export const onEscape = (run: () => void): ViewProps => {
  const props = { onKeyDown: ({ key }: KeyboardEvent) => key === 'Escape' && run() };
  return props as unknown as ViewProps;
};

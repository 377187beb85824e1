import type { ViewProps } from 'react-native';
import type { RowAction } from './rowActions';

/** What a finger reaches by sliding a row, for people who use a screen reader or have keys only. */
export function rowActions(actions: readonly RowAction[]): ViewProps {
  const props = {
    'aria-keyshortcuts': actions.map(({ key }) => key).join(' ') || undefined,
    onKeyDown: (event: KeyboardEvent) => {
      const action = event.repeat ? undefined : actions.find(({ key }) => key === event.key);
      if (!action) return;
      event.preventDefault();
      action.run();
    },
  };
  return props as unknown as ViewProps;
}

import type { ViewProps } from 'react-native';
import type { AdjustableOptions } from './adjustable';

/** Lets people set a value without touching its drawing: by a screen reader's gestures, by keys in a browser. */
export function adjustable({ label, value, onStep }: AdjustableOptions): ViewProps {
  const props = {
    role: 'slider',
    tabIndex: 0,
    'aria-label': label,
    'aria-valuenow': value,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const up = ['ArrowUp', 'ArrowRight'].includes(event.key);
      if (!up && !['ArrowDown', 'ArrowLeft'].includes(event.key)) return;
      event.preventDefault();
      onStep(up ? 1 : -1);
    },
  };
  return props as ViewProps;
}

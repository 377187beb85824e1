import type { ViewProps } from 'react-native';
import type { AdjustableOptions } from './adjustable';

/** Lets people set a value without touching its drawing: by a screen reader's gestures, by keys in a browser. */
export function adjustable(options: AdjustableOptions): ViewProps {
  const { label, value, valueText, min, max, disabled, onStep } = options;
  const props = {
    role: 'slider',
    tabIndex: 0,
    'aria-label': label,
    'aria-valuenow': value,
    'aria-valuetext': valueText,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-disabled': disabled,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const by = STEPS[event.key];
      if (!by) return;
      event.preventDefault();
      onStep(by);
    },
  };
  return props as ViewProps;
}

const STEPS: Record<string, number> = {
  ArrowUp: 1,
  ArrowRight: 1,
  PageUp: 5,
  ArrowDown: -1,
  ArrowLeft: -1,
  PageDown: -5,
};

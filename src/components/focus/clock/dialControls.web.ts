import type { KeyboardEvent, MouseEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { DialControls } from './dialControls';

/** Everything that a finger can do on the dial, for people who don't see it or have keys only. */
export function dialControls(controls: DialControls): ViewProps {
  const { label, value, valueText, onPress, onStep, onHold, onLeave } = controls;
  const slider = { role: 'slider', 'aria-valuenow': value, 'aria-valuetext': valueText, 'aria-label': label };
  const button = { role: 'button', 'aria-label': `${label}, ${valueText}`, 'aria-keyshortcuts': 'Delete' };
  const act = (key: string): boolean => {
    const by = STEPS[key];
    if (by && onStep) onStep(by);
    else if (key === 'Enter' || key === ' ') onPress();
    else if (key === 'Escape' && onStep) onLeave();
    else if (key === 'Delete' && onHold) onHold();
    else return false;
    return true;
  };
  const props = {
    ...(onStep ? slider : button),
    tabIndex: 0,
    onBlur: onLeave,
    // A screen reader's press is a click without a pointer; the gestures hear all others.
    onClick: (event: MouseEvent) => {
      if (event.detail === 0) onPress();
    },
    onKeyDown: (event: KeyboardEvent) => {
      const isStep = event.key in STEPS;
      if ((isStep || !event.repeat) && act(event.key)) event.preventDefault();
    },
  };
  return props as ViewProps;
}

const STEPS: Record<string, number> = {
  ArrowUp: 1,
  ArrowRight: 1,
  ArrowDown: -1,
  ArrowLeft: -1,
  PageUp: 5,
  PageDown: -5,
};

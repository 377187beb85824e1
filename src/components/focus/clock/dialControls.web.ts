import type { KeyboardEvent, MouseEvent } from 'react';
import type { ViewProps } from 'react-native';
import { adjustable } from '@/components/ui/keyboard';
import type { DialControls } from './dialControls';

/** Everything that a finger can do on the dial, for people who don't see it or have keys only. */
export function dialControls(controls: DialControls): ViewProps {
  const { label, value, valueText, onPress, onStep, onHold, onLeave } = controls;
  const keys: Record<string, (() => void) | undefined> = {
    Enter: onPress,
    ' ': onPress,
    Escape: onStep && onLeave,
    Delete: onHold,
  };
  const props = {
    ...(onStep
      ? adjustable({ label, value, valueText, onStep })
      : {
          role: 'button',
          'aria-label': `${label}, ${valueText}`,
          'aria-keyshortcuts': 'Delete',
          tabIndex: 0,
        }),
    onBlur: onLeave,
    // A screen reader's press is a click without a pointer; the gestures hear all others.
    onClick: (event: MouseEvent) => {
      if (event.detail === 0) onPress();
    },
    onKeyDownCapture: (event: KeyboardEvent) => {
      const act = keys[event.key];
      if (!act) return;
      event.preventDefault();
      // The gestures would take the key for one more finger.
      event.stopPropagation();
      if (!event.repeat) act();
    },
  };
  return props as ViewProps;
}

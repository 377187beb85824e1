import type { AppRun } from './appRun';
import type { View } from './renderer';

export const KEYBOARD_HEIGHT = 300;

/** The keyboard comes up for a field, in one step; the second thread moves the screen with it. */
export function openKeyboard(app: AppRun, { tag }: View): void {
  const box = { x: 0, y: 0, width: 300, height: 50, absoluteX: 20, absoluteY: 800 };
  app.tellWorklets('onFocusedInputLayoutChanged', { target: tag, parentScrollViewTarget: -1, layout: box });
  const move = { height: KEYBOARD_HEIGHT, progress: 1, duration: 250, target: tag };
  for (const step of ['Start', '', 'End']) app.tellWorklets(`onKeyboardMove${step}`, move);
}

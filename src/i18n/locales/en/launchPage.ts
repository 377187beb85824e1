/**
 * Words the choice of opening page and the shake gesture that jumps to Minimal Mode. The page
 * stored under home is shown as "Minimal Mode", the same name the gesture texts use. Sensitivity
 * runs opposite to force: high reacts to a light shake, low needs a firm one. Each level has a
 * full and a _short label, and the full label for high also names it as the default.
 */
export default {
  launchPage: {
    title: 'Launch Page',
    description:
      'Choose which page opens when you launch the app. Changes take effect the next time you open the app and sync across all your devices.',
    home: 'Minimal Mode',
    chat: 'Chat',
    tasks: 'Tasks',
    focus: 'Focus',
    save_success: 'Launch Page Updated',
    save_success_desc: 'Takes effect the next time you open the app.',
    shake_sensitivity_title: 'Shake to Minimal Mode',
    shake_sensitivity_description:
      'Shake your phone anywhere in the app to jump to Minimal Mode. Pick how easily a shake triggers it, or turn it off.',
    shake_sensitivity_off: 'Off',
    shake_sensitivity_high: 'High (default, light shake)',
    shake_sensitivity_medium: 'Medium',
    shake_sensitivity_low: 'Low (firm shake)',
    shake_sensitivity_off_short: 'Off',
    shake_sensitivity_low_short: 'Low',
    shake_sensitivity_medium_short: 'Med',
    shake_sensitivity_high_short: 'High',
  },
};

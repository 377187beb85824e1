/** The typesetter is large, and most texts hold no formula. */
export function loadFormulas() {
  // It asks for the system's name while it loads, which a phone's `navigator` doesn't know.
  if (navigator.appVersion === undefined) Object.assign(navigator, { appVersion: 'Linux' });
  return import('./typesetFormula');
}

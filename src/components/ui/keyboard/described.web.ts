import type { ViewProps } from 'react-native';

const ids = new Map<string, string>();

/** What people who hear a control are told after its name. Only for words of the app: each stays on the page. */
export const described = (text: string): ViewProps =>
  ({ 'aria-describedby': ids.get(text) ?? addText(text) }) as ViewProps;

function addText(text: string): string {
  const element = document.body.appendChild(document.createElement('div'));
  element.hidden = true;
  element.id = `described-${ids.size}`;
  // As a label, as no search for what can be read should find it.
  element.setAttribute('aria-label', text);
  ids.set(text, element.id);
  return element.id;
}

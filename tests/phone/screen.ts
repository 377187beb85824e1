import type { View } from './renderer';

/** The views that a user could see: of stacked screens only the uppermost, of tabs only the chosen one. */
export function visibleViews(views: View[]): View[] {
  return views.flatMap((view) => [view, ...visibleViews(shownChildren(view))]);
}

/** Without those that stay mounted off stage, such as what lies in a closed drawer. */
export function viewsInReach(views: View[]): View[] {
  return views
    .filter(({ props }) => props.importantForAccessibility !== 'no-hide-descendants')
    .flatMap((view) => [view, ...viewsInReach(shownChildren(view))]);
}

function shownChildren({ kind, children }: View): View[] {
  const shown = children.filter(({ props }) => props.display !== 'none');
  if (kind === 'RNSScreenStack') return shown.slice(-1);
  if (kind === 'RNSScreenContainer') return shown.filter(({ props }) => props.activityState !== 0);
  return shown;
}

/** What stands in a text, a field or a header; null for any other view. */
export function textOf(view: View): string | null {
  if (view.kind === 'RCTText') return rawText(view);
  if (view.kind === 'AndroidTextInput') return view.props.text ?? '';
  if (view.kind === 'RNSScreenStackHeaderConfig' && !view.props.hidden) return view.props.title ?? null;
  return null;
}

/** Words that have a look or a press of their own within a text. */
export const partOfText = (view: View): string | null =>
  view.kind === 'RCTVirtualText' ? rawText(view) : null;

function rawText({ kind, props, children }: View): string {
  return kind === 'RCTRawText' ? props.text : children.map(rawText).join('');
}

/** The name of the route whose screen is uppermost. */
export function openRoute(views: View[]): string | null {
  const ids = visibleViews(views).flatMap(({ props }) => (props.screenId as string) ?? []);
  return ids.at(-1)?.slice(0, -KEY_LENGTH) ?? null;
}

/** The router adds a hyphen and a random key to the name. */
const KEY_LENGTH = 22;

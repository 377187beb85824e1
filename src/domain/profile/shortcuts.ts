import { withOtherEdits } from '@/domain/records/listEdits';
import { getProfileApp, PROFILE_APPS } from './profileApps';

/** Which apps the user has pinned to their profile and which not, each list in their order. */
export interface ProfileShortcutsLayout {
  /** When it was arranged; the later one counts. */
  clientUpdatedAt?: string;
  pinned: string[];
  more: string[];
}

export const MAX_PINNED_APPS = 6;

const DEFAULT_PINNED_APPS = ['health', 'habits', 'fridge', 'routine', 'subscriptions'];

/**
 * Makes a layout of whatever is stored, in which each app stands once. It may come from a version of the app that had
 * others; an app that it doesn't know goes to its usual place.
 */
export function normalizeShortcuts(layout: ProfileShortcutsLayout | null): ProfileShortcutsLayout {
  const taken = new Set<string>();
  const take = (ids: unknown) =>
    (Array.isArray(ids) ? ids : []).filter((id) => {
      if (!getProfileApp(id) || taken.has(id)) return false;
      taken.add(id);
      return true;
    });
  const chosen = take(layout?.pinned);
  const pinned = chosen.slice(0, MAX_PINNED_APPS);
  const more = [...chosen.slice(MAX_PINNED_APPS), ...take(layout?.more)];
  for (const { id } of PROFILE_APPS) {
    if (taken.has(id)) continue;
    const place = DEFAULT_PINNED_APPS.indexOf(id);
    if (place >= 0 && pinned.length < MAX_PINNED_APPS) pinned.splice(place, 0, id);
    else more.push(id);
  }
  return { pinned, more };
}

/**
 * The layout of two devices that have both arranged their apps since `before`: the later one, in which the earlier has
 * added and taken out the same as in its own.
 */
export function arrangedByBoth(
  before: ProfileShortcutsLayout | null,
  own: ProfileShortcutsLayout,
  served: ProfileShortcutsLayout | null,
): ProfileShortcutsLayout {
  if (!served) return own;
  const isOwnLater = (own.clientUpdatedAt ?? '') >= (served.clientUpdatedAt ?? '');
  const [earlier, later] = isOwnLater ? [served, own] : [own, served];
  const [last, kept, others] = [
    normalizeShortcuts(before),
    normalizeShortcuts(later),
    normalizeShortcuts(earlier),
  ];
  const pinned = withOtherEdits(last.pinned, kept.pinned, others.pinned);
  const more = withOtherEdits(last.more, kept.more, others.more);
  return { ...normalizeShortcuts({ pinned, more }), clientUpdatedAt: later.clientUpdatedAt };
}

/** What is stored of them, if the service has not confirmed it. */
export const unsentShortcuts = <Stored extends { dirty: boolean }>(stored: Stored): Stored | null =>
  stored.dirty ? stored : null;

import type { Href } from 'expo-router';
import { ctx } from 'expo-router/_ctx';
import type { ComponentType } from 'react';
import type { HeaderButtonProps, HeaderTitleProps } from '@/components/ui/header';
import type { MessageKey } from '@/i18n';

/**
 * What a route's file says of its screen's header, as `export const header`. Without it the screen has the shared
 * header and sets the title itself.
 */
export interface RouteHeader {
  /**
   * `shared`: with a back arrow, in the theme's colours; `health`: the same on the background of the health screens;
   * `form`: over the page of a form that sets title and buttons; `own`: nothing but what the screen sets; `none`.
   */
  look?: 'shared' | 'health' | 'form' | 'own' | 'none';
  title?: MessageKey;
  /** Draws the title, where that needs more than its text. */
  Title?: ComponentType<HeaderTitleProps>;
  /** Stands in place of the back arrow. */
  Left?: ComponentType;
  /** The button at its right end, which leads to another screen. */
  button?: Pick<HeaderButtonProps, 'icon' | 'iconFamily'> & { label: MessageKey; to: Href };
  /** Whatever else stands there. */
  Right?: ComponentType;
  /** It shows nothing of a user, so that it is open to whoever isn't signed in, too. All others are closed to them. */
  needsNobody?: boolean;
}

/** What the file of a route says, by the route's name. */
export function headerOf(route: string): RouteHeader {
  // A group's own layout brings the headers of its screens.
  if (route.startsWith('(')) return { look: 'none', needsNobody: route === '(auth)' };
  const file = `./${route}.tsx`;
  return (ctx.keys().includes(file) && (ctx(file) as { header?: RouteHeader }).header) || {};
}

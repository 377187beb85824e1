import type { ComponentType } from 'react';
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
  /** What stands at its right end. */
  Right?: ComponentType;
}

import type { Href } from 'expo-router';

/** Where each kind of screen goes when nothing lies beneath it and nobody said where it was opened. */
export const navigationFallbacks = {
  taskDetail: '/(app)/(tasks)/tasks',
  recurringTaskDetail: '/(app)/(tasks)/tasks',
  taskForm: '/(app)/(tasks)/tasks',
  habitForm: '/habits',
  planDetail: '/goals',
  goalForm: '/goals',
  projectForm: '/(app)/(tasks)/tasks',
  subscriptionForm: '/subscription-tracker',
  voiceSettings: '/settings',
  focusSettings: '/settings',
} as const;

interface BackRouter {
  canGoBack?: () => boolean;
  back: () => void;
  replace: (href: Href) => void;
}

/** Leaves a screen: back to the one beneath it, else to where it was opened from, else to its fallback. */
export function replaceBackByPolicy(router: BackRouter, returnTo: unknown, fallback: string): void {
  if (router.canGoBack?.()) router.back();
  else router.replace(resolveBackTarget(returnTo, fallback) as Href);
}

export function resolveBackTarget(returnTo: unknown, fallback: string): string {
  return normalizeReturnTo(returnTo) ?? fallback;
}

/** A route inside the app, or nothing: links from outside may name any address. */
export function normalizeReturnTo(value: unknown): string | undefined {
  const path = Array.isArray(value) ? value[0] : value;
  return typeof path === 'string' && path.startsWith('/') && !path.startsWith('//') ? path : undefined;
}

/** Adds the opener's own route to the parameters of the screen it opens. */
export function withReturnTo<P extends object>(
  params: P,
  returnTo: string | null | undefined,
): P | (P & { returnTo: string }) {
  return returnTo ? { ...params, returnTo } : params;
}

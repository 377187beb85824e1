import { ctx } from 'expo-router/_ctx';
import { loadAhead, loadedAhead } from '@/platform/loadAhead';

// The router runs a route's file at its first visit; only then does it name the code of its screen.
loadedAhead(async () => {
  for (const route of ctx.keys()) ctx(route);
});

/** Fetches all screens while the app is idle, so that none needs the network to open; returns what ends it. */
export const loadScreensAhead = loadAhead;

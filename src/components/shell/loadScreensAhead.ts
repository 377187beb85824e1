import { ctx } from 'expo-router/_ctx';
import { loadGlyphs } from '@/components/ui/glyphs';
import { loadAhead, loadedAhead } from '@/platform/loadAhead';

// The router runs a route's file at its first visit; only then does it name the code of its screen.
loadedAhead(async () => {
  for (const route of ctx.keys()) ctx(route);
});

// Code runs at its first use, and the first animation would wait for a hundred small files.
loadedAhead(async () => Object.values(await import('react-native-reanimated')));

loadedAhead(loadGlyphs);

/** Fetches all screens while the app is idle, so that none needs the network to open; returns what ends it. */
export const loadScreensAhead = loadAhead;

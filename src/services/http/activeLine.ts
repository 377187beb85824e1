import { hostname } from '@/domain/network/endpointChoice';
import { config } from '@/platform/config';
import { debugLog } from '@/store/shell/debug';
import { type ApiRoute, getRouteForUrl } from './candidateLines';

let activeUrl: string | null = null;
let activeRoute: ApiRoute = 'direct';
let chain: string[] = [];
let chainIndex = 0;

/** The service's address to use right now. Ask for it at each use, as it changes with the network. */
export function getApiUrl(): string {
  return isSelectionOn() ? (activeUrl ?? config.lines.primary) : config.apiUrl;
}

export function getApiRoute(): ApiRoute {
  return isSelectionOn() ? activeRoute : 'direct';
}

/** A build for one address of its own has no lines to choose from. */
export const isSelectionOn = (): boolean => !config.apiUrl || config.apiUrl === config.lines.primary;

export const hasActiveLine = (): boolean => activeUrl !== null;

export const getFallbackChain = () => ({ chain: [...chain], chainIndex });

/** Puts the lines in a new order of use and goes to its first. */
export function adoptChain(order: string[]): void {
  chain = order;
  applyEndpoint(order[0] ?? config.lines.primary, 0);
}

/** Moves on to the next line after one gave no answer; false when none is left. */
export function switchToNextFallback(): boolean {
  if (!chain.length) return false;
  const next = chain[chainIndex + 1];
  if (next === undefined) {
    debugLog('ApiUrl', 'Fallback chain exhausted', { chain, currentIndex: chainIndex });
    return false;
  }
  const previous = getApiUrl();
  applyEndpoint(next, chainIndex + 1);
  debugLog('ApiUrl', `Fallback: ${previous} → ${next}`, { apiUrl: next, route: activeRoute, chainIndex });
  return true;
}

function applyEndpoint(url: string, index: number): void {
  activeUrl = url;
  activeRoute = isSelectionOn() ? getRouteForUrl(url) : 'direct';
  chainIndex = index;
}

/** How messages of the debug log name the line in use. */
export const activeHost = (): string => hostname(getApiUrl());

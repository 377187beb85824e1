import { config } from '@/platform/config';

export type ApiRoute = 'direct' | 'hk' | 'hk2' | 'proxy' | 'proxy-fallback';

/** All lines, in the order in which they are measured. */
export function candidateLines(): string[] {
  const { primary, alternativeA, alternativeB, mainlandApi, mainlandProxy } = config.lines;
  return [alternativeA, alternativeB, mainlandApi, mainlandProxy, primary];
}

/** The lines from first to last choice; an unknown country may be the mainland, which is the harder one. */
export function getPreferredChain(country: string | null): string[] {
  const { primary, alternativeA, alternativeB, mainlandApi, mainlandProxy } = config.lines;
  return country === 'CN' || country === null
    ? [alternativeB, alternativeA, mainlandApi, mainlandProxy, primary]
    : [primary, alternativeB, alternativeA, mainlandApi, mainlandProxy];
}

export function getRouteForUrl(url: string): ApiRoute {
  const { primary, alternativeA, alternativeB, mainlandProxy } = config.lines;
  switch (url) {
    case primary:
      return 'direct';
    case alternativeA:
      return 'hk';
    case alternativeB:
      return 'hk2';
    case mainlandProxy:
      return 'proxy-fallback';
    default:
      return 'proxy';
  }
}

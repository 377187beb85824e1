import { Linking } from 'react-native';

let heard: string | null = null;
let listening: ReturnType<typeof Linking.addEventListener> | null = null;

/** Hears the links that reach the app before its router listens. */
export function hearLinksOfStart(): void {
  listening ??= Linking.addEventListener('url', ({ url }) => {
    heard = url;
  });
}

/** The last of them; from now on the router hears them by itself. */
export function takeLinkOfStart(): string | null {
  listening?.remove();
  listening = null;
  const link = heard;
  heard = null;
  return link;
}

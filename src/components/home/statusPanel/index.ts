import { lazyPart } from '@/platform/lazyPart';

/** What belongs to the panel over the main conversation; the chat opens without it. */
export const StatusPanel = lazyPart(async () => (await import('./StatusPanelHost')).StatusPanelHost);

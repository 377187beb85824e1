import type { PushOrigin } from '@/domain/socket/protocol';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';
import { takeChangeWithoutApp } from './changesWithoutApp';
import { syncIfNeeded, syncIncremental } from './syncEngine';
import { untilPulled } from './untilPulled';

const TOGETHER_MS = 1000;

/** Opens the live connection, and pulls when it tells that something has changed elsewhere or may have. */
export function followOtherDevices(): () => void {
  let timer: ReturnType<typeof clock.setTimeout> | null = null;
  let giveUp = () => {};

  /** News that come close together share a pull. */
  const pullSoon = () => {
    timer ??= clock.setTimeout(() => {
      timer = null;
      giveUp();
      giveUp = untilPulled(() => syncIncremental(undefined, undefined, { hasNews: true }));
    }, TOGETHER_MS);
  };
  const takeNews = ({ sourceClientId }: PushOrigin) => {
    if (sourceClientId !== websocketService.getClientId()) pullSoon();
  };
  const endings = [
    websocketService.onTaskUpdate(takeNews),
    websocketService.onFocusUpdate(
      (news) => ['finished', 'noted'].includes(news.payload.event) && takeNews(news),
    ),
    // Whoever opens a conversation asks for its new messages, but not for those that have gone.
    websocketService.onChatUpdate((news) => news.payload.event === 'message_deleted' && takeNews(news)),
    websocketService.onConnectionChange((isConnected) => {
      // Nobody repeats what was said meanwhile, also before a start that follows the last pull too soon to pull by itself.
      if (isConnected) pullSoon();
    }),
    onAppActive(() => void syncIfNeeded()),
  ];
  websocketService.connect();
  // The last pull may be too recent for another one to come by itself.
  if (takeChangeWithoutApp()) pullSoon();

  return () => {
    for (const end of endings) end();
    clock.clearTimeout(timer);
    giveUp();
    websocketService.disconnect();
  };
}

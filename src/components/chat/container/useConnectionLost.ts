import { useEffect, useState } from 'react';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';

/** At a start, and when the phone changes its network, the connection is always gone for a moment. */
const PATIENCE_MS = 2500;

/** Whether somebody who looks at the app has been without the live connection for a while. */
export function useConnectionLost(): boolean {
  const [isLost, setIsLost] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof clock.setTimeout> | null = null;
    const judge = (isConnected: boolean, isActive: boolean) => {
      clock.clearTimeout(timer);
      if (isConnected || !isActive) setIsLost(false);
      else timer = clock.setTimeout(() => setIsLost(true), PATIENCE_MS);
    };
    const endings = [
      websocketService.onConnectionChange((isConnected) => judge(isConnected, isAppActive())),
      onAppStateChange((isActive) => judge(websocketService.isConnected(), isActive)),
    ];
    judge(websocketService.isConnected(), isAppActive());
    return () => {
      clock.clearTimeout(timer);
      for (const end of endings) end();
    };
  }, []);
  return isLost;
}

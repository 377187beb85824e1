import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChatBubbleColorProvider } from '@/components/chat/ChatBubbleColorProvider';
import { AvatarOfLastRun } from '@/components/photo/AvatarOfLastRun';
import { CompletionPromptHost } from '@/components/tasks/CompletionPromptHost';
import { RecurringDeleteDialogHost } from '@/components/tasks/RecurringDeleteDialogHost';
import { AlertHost } from '@/components/ui/dialogs/alerts';
import { strayTaps } from '@/components/ui/dialogs/strayTaps';
import { useOnceIdle } from '@/components/ui/motion/useOnceIdle';
import { GestureRoot, KeyboardProvider } from '@/components/ui/screen';
import { ThemeProvider } from '@/components/ui/theme';
import { ToastProvider } from '@/components/ui/toast';
import { splash } from '@/platform/splash';
import { bootstrapApiUrl, isSelectionOn } from '@/services/http/apiLines';
import { debugLog } from '@/store/shell/debug';
import { AppUpdates } from './AppUpdates';
import { DebugOverlay } from './DebugOverlay';
import { LocalizationProvider } from './LocalizationProvider';
import { NetworkProvider } from './NetworkProvider';
import { RootLayoutNav } from './RootLayoutNav';
import { TaskCreationProvider } from './TaskCreationProvider';

/** The root of the screen tree; the splash picture stays until the service's address is chosen. */
export function RootLayout() {
  const lineReady = useApiLine();
  if (!lineReady) return null;
  return (
    <GestureRoot {...strayTaps} style={styles.fill}>
      <KeyboardProvider>
        <LocalizationProvider>
          <ThemeProvider>
            <ChatBubbleColorProvider>
              <ToastProvider>
                <NetworkProvider>
                  <TaskCreationProvider>
                    <RootLayoutNav />
                    <SplashEnd />
                    <OverTheScreens />
                  </TaskCreationProvider>
                </NetworkProvider>
              </ToastProvider>
            </ChatBubbleColorProvider>
          </ThemeProvider>
        </LocalizationProvider>
      </KeyboardProvider>
    </GestureRoot>
  );
}

/** Shows nothing at first, and so waits for the first screen. */
function OverTheScreens() {
  const isIdle = useOnceIdle();
  if (!isIdle) return null;
  return (
    <>
      <AppUpdates />
      <RecurringDeleteDialogHost />
      <CompletionPromptHost />
      <AvatarOfLastRun />
      <AlertHost />
      <DebugOverlay />
    </>
  );
}

function useApiLine(): boolean {
  const [ready, setReady] = useState(() => !isSelectionOn());
  useEffect(() => {
    let mounted = true;
    bootstrapApiUrl()
      .then(
        () => debugLog('Startup', 'API route detection completed'),
        (error: unknown) => {
          console.warn('[App] API route detection failed, falling back to default route:', error);
          const reason = error instanceof Error ? error.message : String(error);
          debugLog('Startup', 'API route detection failed', { error: reason });
        },
      )
      .finally(() => mounted && setReady(true));
    return () => {
      mounted = false;
    };
  }, []);
  return ready;
}

/** Rendered with the first screen, so that the splash picture never uncovers an empty one. */
function SplashEnd() {
  useEffect(() => splash.hide(), []);
  return null;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

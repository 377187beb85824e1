import { act, configure, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ChatBubbleColorProvider } from '@/components/chat/ChatBubbleColorProvider';
import { LocalizationProvider } from '@/components/shell/LocalizationProvider';
import { ThemeProvider } from '@/components/ui/theme';
import { loadToasts, ToastProvider } from '@/components/ui/toast';
import { flushPersisted } from '@/platform/persistStorage';
import { useSettingsStore } from '@/store/shell/settings';

// A busy machine takes a while for what follows the first drawing.
configure({ asyncUtilTimeout: 30_000 });

/** For tests: draws a component within the providers that every screen has around it, in English. */
export async function renderInApp(element: ReactElement) {
  useSettingsStore.setState({ hasHydrated: true });
  await flushPersisted();
  await loadToasts();
  const inApp = (child: ReactElement) => (
    <SafeAreaProvider initialMetrics={PHONE}>
      <GestureHandlerRootView>
        <LocalizationProvider>
          <ThemeProvider>
            <ChatBubbleColorProvider>
              <ToastProvider>{child}</ToastProvider>
            </ChatBubbleColorProvider>
          </ThemeProvider>
        </LocalizationProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
  const view = render(inApp(element));
  await act(async () => {});
  return { ...view, rerender: (next: ReactElement) => view.rerender(inApp(next)) };
}

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 24, bottom: 16, left: 0, right: 0 },
};

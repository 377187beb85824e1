import { router } from 'expo-router';
import { Component, type PropsWithChildren } from 'react';
import { logClientError } from '@/services/clientErrorLog';
import { ScreenRecovery } from './ScreenRecovery';

interface Props extends PropsWithChildren {
  /** Names the screen in the error log. */
  screen?: string;
}

/** Keeps an error inside the screen where it happened: that screen offers a way on, the others don't notice. */
export class ScreenErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    const stack = error instanceof Error ? error.stack?.slice(0, 3000) : undefined;
    logClientError('screen', error, { screen: this.props.screen, stack });
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    const retry = () => this.setState({ hasFailed: false });
    return <ScreenRecovery onRetry={retry} onLeave={() => router.replace('/(app)/(home)/home')} />;
  }
}

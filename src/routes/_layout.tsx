/*
 * Renders the root layout around all routes; the start module is imported first so that it is
 * evaluated before RootLayout's.
 */
import '@/start';
import { RootLayout } from '@/components/shell/RootLayout';

export default function RootLayoutRoute() {
  return <RootLayout />;
}

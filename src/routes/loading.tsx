import { LoadingScreen } from '@/components/shell/LoadingScreen';

export default function LoadingRoute() {
  return <LoadingScreen />;
}

import { useRouter } from 'expo-router';
import { useWhileInFront } from './useWhileInFront';

/** Leaves a screen whose work is done, unless the user has left it already. */
export function useGoBack(): () => void {
  const router = useRouter();
  const whileInFront = useWhileInFront();
  // Opened by its address, a screen has nothing beneath it.
  return () => whileInFront(() => (router.canGoBack() ? router.back() : router.replace('/')));
}

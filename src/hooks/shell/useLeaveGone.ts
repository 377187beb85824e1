import { type Href, useNavigation, useRouter } from 'expo-router';
import { useLiesOn } from './useLiesOn';

/** Leaves the form of a record that is gone, and with it the record's page, if that lies right below. */
export function useLeaveGone(page: string, id: string | undefined, fallback: Href): () => void {
  const router = useRouter();
  const navigation = useNavigation();
  const liesOnPage = useLiesOn(page, id);
  return () => {
    if (liesOnPage()) {
      if (navigation.getState()?.index !== 1) return router.dismiss(2);
      // It was opened by its address, and nothing lies below it.
      router.dismiss();
    } else if (router.canGoBack()) {
      return router.back();
    }
    router.replace(fallback);
  };
}

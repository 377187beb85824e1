import { useNavigation } from 'expo-router';

/** Tells whether a screen lies right upon the page of one record: once that is deleted, both have to go. */
export function useLiesOn(route: string, id: string | undefined): () => boolean {
  const navigation = useNavigation();
  return () => {
    const { routes, index = 0 } = navigation.getState() ?? { routes: [] };
    const below = routes[index - 1];
    return below?.name === route && String((below.params as { id?: unknown })?.id) === id;
  };
}

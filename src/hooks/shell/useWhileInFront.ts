import { useNavigation } from 'expo-router';

/**
 * For what a screen does only after a while, such as leaving once it has saved: it leads somewhere as long as the
 * screen is in front. Who has gone elsewhere meanwhile stays there.
 */
export function useWhileInFront(): (lead: () => void) => void {
  const navigation = useNavigation();
  return (lead) => {
    if (navigation.isFocused()) lead();
  };
}

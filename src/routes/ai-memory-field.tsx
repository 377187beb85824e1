/*
 * Shows one profile field of the AI memory, chosen by the address.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import { PROFILE_FIELDS } from '@/domain/companion/knowledge';

const AIMemoryFieldScreen = lazyScreen(
  async () => (await import('@/components/companion/memory/AIMemoryFieldScreen')).AIMemoryFieldScreen,
);

export default function AIMemoryFieldRoute() {
  const { field } = useLocalSearchParams<{ field?: string }>();
  // Looking the text up in the known fields keeps unknown ones from the screen; they and a missing
  // field become "whoAmI".
  return <AIMemoryFieldScreen field={PROFILE_FIELDS.find((known) => known === field) ?? 'whoAmI'} />;
}

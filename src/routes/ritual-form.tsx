import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';

const RitualFormScreen = lazyScreen(
  async () => (await import('@/components/home/rituals/RitualFormScreen')).RitualFormScreen,
);

export default function RitualFormRoute() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  return <RitualFormScreen id={id ? Number(id) : null} />;
}

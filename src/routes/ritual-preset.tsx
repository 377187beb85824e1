import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';

const RitualPresetScreen = lazyScreen(
  async () => (await import('@/components/home/rituals/RitualPresetScreen')).RitualPresetScreen,
);

export default function RitualPresetRoute() {
  const { preset } = useLocalSearchParams<{ preset?: string }>();
  return <RitualPresetScreen preset={preset} />;
}

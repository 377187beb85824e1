import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AiProfileRoute() {
  return <PlaceholderScreen title="companion.ai_profile.title" />;
}

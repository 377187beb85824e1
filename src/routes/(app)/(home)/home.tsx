/*
 * Shows the home screen, imported statically and so loaded with this route.
 */
import { HomeScreen } from '@/components/home/HomeScreen';

export default function HomeRoute() {
  return <HomeScreen />;
}

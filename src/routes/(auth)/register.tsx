/*
 * Shows the register screen, imported statically and so loaded with this route.
 */
import { RegisterScreen } from '@/components/account/RegisterScreen';

export default function RegisterRoute() {
  return <RegisterScreen />;
}

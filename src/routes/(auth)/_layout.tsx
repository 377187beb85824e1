/*
 * Wraps the login and register routes in the shared AuthLayout.
 */
import { AuthLayout } from '@/components/account/AuthLayout';

export default function AuthLayoutRoute() {
  return <AuthLayout />;
}

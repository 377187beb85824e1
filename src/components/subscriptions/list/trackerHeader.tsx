import { router } from 'expo-router';
import { Header } from '@/components/ui/header';
import { withReturnTo } from '@/components/ui/navigation';

/** Opened by its address, the screen leads to where its way begins. */
export function goBack() {
  if (router.canGoBack()) router.back();
  else router.replace('/(app)/(profile)/profile');
}

export const addBill = () =>
  router.push({ pathname: '/subscription-form', params: withReturnTo({}, '/subscription-tracker') });

export const Back = () => <Header.BackButton onPress={goBack} />;
export const Add = () => <Header.AddButton onPress={addBill} />;

import { router } from 'expo-router';
import { Header } from '@/components/ui/header';

export const AddGoalButton = () => <Header.AddButton onPress={() => router.push('/goal-form')} />;

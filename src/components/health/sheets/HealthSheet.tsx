export { TitledSheet as HealthSheet } from '@/components/ui/dialogs/TitledSheet';

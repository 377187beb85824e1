import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useLocalization } from './LocalizationProvider';

/** Turns while something loads, and says so where no words stand beside it. */
export function Spinner(props: ActivityIndicatorProps) {
  const { t } = useLocalization();
  return <ActivityIndicator accessibilityLabel={t('common.loading')} {...props} />;
}

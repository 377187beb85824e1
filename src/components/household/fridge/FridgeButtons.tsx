import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header } from '@/components/ui/header';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  isInventory: boolean;
  onChangeView: () => void;
}

/** To the statistics and back, and to new food. */
export function FridgeButtons({ isInventory, onChangeView }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.buttons}>
      <Header.Button
        iconFamily="rounded"
        icon={isInventory ? 'stats-chart-outline' : 'list-outline'}
        size={21}
        color={colors.text}
        accessibilityLabel={t(isInventory ? 'fridge.consumption_stats' : 'fridge.current_inventory')}
        onPress={onChangeView}
      />
      <Header.AddButton onPress={addItem} />
    </View>
  );
}

const addItem = () => router.push('/fridge-form');

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center' } });

import { StyleSheet, View } from 'react-native';
import { DoodleIcon } from '@/components/ui/doodles';
import { useFormColors } from '@/components/ui/form';
import { getFridgeCategory } from '@/domain/household/fridgeCategories';

/** What food is drawn as follows its category. */
export function CategoryPicture({ category }: { category: string }) {
  const { isDark, well } = useFormColors();
  return (
    <View style={[styles.tile, { backgroundColor: well }]}>
      <DoodleIcon name={getFridgeCategory(category).doodle} size={56} dark={isDark} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 96, height: 96, alignItems: 'center', justifyContent: 'center', borderRadius: 28 },
});

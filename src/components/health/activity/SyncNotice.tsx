import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { getLastActivitySyncAt } from '@/services/health/activitySync';
import { HealthCard } from '../HealthCard';

/** Says that this device doesn't send what its watch has measured yet. */
export function SyncNotice() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isChecking, setIsChecking] = useState(true);
  useEffect(() => {
    let isShown = true;
    void getLastActivitySyncAt().then(() => isShown && setIsChecking(false));
    return () => {
      isShown = false;
    };
  }, []);
  const store = t('health.activity_page.store_generic');
  return (
    <HealthCard style={styles.card}>
      {isChecking ? (
        <Spinner size="small" color={colors.textSecondary} />
      ) : (
        <Glyph family="rounded" name="watch-outline" size={18} color={colors.textSecondary} />
      )}
      <Text style={[styles.text, { color: colors.textSecondary }]}>
        {isChecking ? t('health.activity_page.checking', { store }) : t('health.activity_page.coming_soon')}
      </Text>
    </HealthCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.m },
  text: { flex: 1, fontSize: TEXT_SIZE.small },
});

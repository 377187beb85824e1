import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { PressableScale } from '@/components/ui/motion';
import { GoogleMark } from './GoogleMark';
import { useDeviceScheme } from './loginColors';

interface SocialLoginButtonsProps {
  onGooglePress: () => Promise<void>;
  disabled?: boolean;
}

/** Signing in with an account of somebody else, above the line that leads on to the app's own. */
export function SocialLoginButtons({ onGooglePress, disabled = false }: SocialLoginButtonsProps) {
  const { t } = useLocalization();
  const divider = DIVIDER[useDeviceScheme()];
  const [isPending, setPending] = useState(false);
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const press = async () => {
    setPending(true);
    try {
      await onGooglePress();
    } catch (error) {
      console.error('[Login] Google button:', error);
    }
    if (isShown.current) setPending(false);
  };

  const isResting = disabled || isPending;
  return (
    <View>
      <PressableScale
        role="button"
        aria-label={t('auth.social.google')}
        disabled={isResting}
        aria-busy={isPending}
        scaleTo={0.98}
        onPress={press}
        style={[styles.button, isResting && styles.resting]}
      >
        {isPending ? (
          <Spinner size="small" color={styles.buttonText.color} />
        ) : (
          <>
            <GoogleMark size={20} />
            <Text style={styles.buttonText}>{t('auth.social.google')}</Text>
          </>
        )}
      </PressableScale>
      <View style={styles.divider}>
        <View style={[styles.line, { backgroundColor: divider.line }]} />
        <Text style={[styles.or, { color: divider.text }]}>{t('auth.social.or')}</Text>
        <View style={[styles.line, { backgroundColor: divider.line }]} />
      </View>
    </View>
  );
}

const DIVIDER = {
  light: { line: '#E5E7EB', text: '#9CA3AF' },
  dark: { line: '#4B5563', text: '#9CA3AF' },
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: '#E5E7EB',
    backgroundColor: '#FFFFFF',
  },
  resting: { opacity: 0.6 },
  buttonText: { flexShrink: 1, fontSize: 16, fontWeight: '600', color: '#1F2937' },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16 },
  line: { flex: 1, height: 1 },
  or: { fontSize: 14, fontWeight: '500' },
});

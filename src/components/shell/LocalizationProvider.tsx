import {
  createContext,
  type PropsWithChildren,
  use,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { i18n, resolveDeviceLocale, switchLocale, type Translate } from '@/i18n';
import { getDeviceLocale } from '@/platform/deviceLocale';
import { setPageLanguage } from '@/platform/pageLanguage';
import { onServiceRecovered } from '@/services/reachability';
import {
  type SettingsSyncResult,
  usePreferredLanguage,
  useSetPreferredLanguage,
  useSettingsHasHydrated,
} from '@/store/shell/settings';

interface Localization {
  /** Another function for each language, so that whatever was rendered with it is rendered anew. */
  t: Translate;
  /** The language on the screen. */
  locale: string;
  /** The choice in the settings: a locale, or "system" for the device's language. */
  appLanguage: string;
  /**
   * Speaks the language at once and resolves to how the choice reached the service; to false when the language
   * can't be loaded: the user is told, and the old one stays.
   */
  setLanguage: (language: string) => Promise<SettingsSyncResult | false>;
  /** True once the stored settings have been read. */
  isLoaded: boolean;
}

const LocalizationContext = createContext<Localization | null>(null);

/** Keeps the app in the chosen language; the first frame waits until that language can be spoken. */
export function LocalizationProvider({ children }: PropsWithChildren) {
  const appLanguage = textOr(usePreferredLanguage(), i18n.defaultLocale);
  const storeLanguage = useSetPreferredLanguage();
  const isLoaded = useSettingsHasHydrated();
  const locale = useSyncExternalStore(i18n.onLocaleChange, localeInForce);
  const [started, setStarted] = useState(() => isLoaded && i18n.locale === localeOf(appLanguage));

  useLayoutEffect(() => {
    if (!isLoaded) return;
    const target = localeOf(appLanguage);
    // Never within this commit: all effects of the first screen would run before its first frame.
    void switchLocale(target).then(() => setStarted(true));
    // Its texts may have failed to come.
    return onServiceRecovered(() => {
      if (i18n.locale !== target) void switchLocale(target);
    });
  }, [appLanguage, isLoaded]);

  useLayoutEffect(() => setPageLanguage(locale), [locale]);

  const setLanguage = async (language: string) => {
    const spoken = await switchLocale(localeOf(language));
    return spoken && storeLanguage(language);
  };

  const t = i18n.translateIn(locale);
  return (
    <LocalizationContext value={{ t, locale, appLanguage, setLanguage, isLoaded }}>
      {started && children}
    </LocalizationContext>
  );
}

export function useLocalization(): Localization {
  const localization = use(LocalizationContext);
  if (!localization) throw new Error('useLocalization must be used within LocalizationProvider');
  return localization;
}

export const useLocalizationContext = useLocalization;

/** What was stored or sent for the language may be anything. */
const textOr = (value: unknown, fallback: string) => (typeof value === 'string' && value ? value : fallback);

const localeInForce = () => i18n.locale;

const localeOf = (language: string) =>
  language === 'system' ? resolveDeviceLocale(getDeviceLocale()) : language;

export const APP_VERSION = '1.21.0';

interface ApiLines {
  primary: string;
  alternativeA: string;
  alternativeB: string;
  mainlandApi: string;
  mainlandProxy: string;
}

export interface AppConfig {
  /** The one address of the service, or "" to choose among `lines`. */
  apiUrl: string;
  lines: ApiLines;
  geoUrl: string;
  releaseManifestUrl: string;
  websiteUrl: string;
  /** Where the pictures lie that belong to nobody. */
  picturesUrl: string;
  /** What those whose forecasts the service tells say of their data. */
  weatherSourceUrl: string;
  /** Tells how busy the makers were, day by day. */
  contributionsUrl: string;
  /** Theirs at the place where they keep their code, and its page. */
  makersAccount: string;
  makersAccountUrl: string;
  supportEmail: string;
  /** Under which the makers answer their users. */
  supportName: string;
  /** The accounts that are offered the translator, in lower case. */
  translatorAllowedEmails: string[];
  googleClientId: string;
  pushProjectId: string;
  appVersion: string;
  buildNumber: number;
  /** Shows the pages that only people who build the app need. */
  developerPages: boolean;
}

export type ConfigOverrides = Partial<Omit<AppConfig, 'lines'>> & { lines?: Partial<ApiLines> };

/**
 * Settings of the build, read one by one because the bundler replaces each by its value. Without an address and a
 * `home` the app chooses among the lines.
 */
export function readConfig(served: ConfigOverrides, home: string): AppConfig {
  const apiUrl = served.apiUrl ?? process.env.EXPO_PUBLIC_API_URL ?? home;
  const lines = {
    primary: served.lines?.primary ?? process.env.EXPO_PUBLIC_LINE_PRIMARY ?? 'https://api.corvanta.example',
    alternativeA:
      served.lines?.alternativeA ??
      process.env.EXPO_PUBLIC_LINE_ALTERNATIVE_A ??
      'https://api-a.corvanta.example',
    alternativeB:
      served.lines?.alternativeB ??
      process.env.EXPO_PUBLIC_LINE_ALTERNATIVE_B ??
      'https://api-b.corvanta.example',
    mainlandApi:
      served.lines?.mainlandApi ??
      process.env.EXPO_PUBLIC_LINE_MAINLAND_API ??
      'https://api-cn.corvanta.example',
    mainlandProxy:
      served.lines?.mainlandProxy ??
      process.env.EXPO_PUBLIC_LINE_MAINLAND_PROXY ??
      'https://proxy-cn.corvanta.example',
  };
  const base = apiUrl || home || lines.primary;
  return {
    apiUrl,
    lines,
    geoUrl: served.geoUrl ?? process.env.EXPO_PUBLIC_GEO_URL ?? `${base}/geo`,
    releaseManifestUrl:
      served.releaseManifestUrl ?? process.env.EXPO_PUBLIC_RELEASE_MANIFEST_URL ?? `${base}/latest.json`,
    websiteUrl: served.websiteUrl ?? process.env.EXPO_PUBLIC_WEBSITE_URL ?? base,
    picturesUrl: served.picturesUrl ?? process.env.EXPO_PUBLIC_PICTURES_URL ?? `${base}/pictures`,
    weatherSourceUrl: served.weatherSourceUrl ?? process.env.EXPO_PUBLIC_WEATHER_SOURCE_URL ?? '',
    contributionsUrl:
      served.contributionsUrl ?? process.env.EXPO_PUBLIC_CONTRIBUTIONS_URL ?? `${base}/contributions`,
    makersAccount: served.makersAccount ?? process.env.EXPO_PUBLIC_MAKERS_ACCOUNT ?? 'corvanta',
    makersAccountUrl:
      served.makersAccountUrl ??
      process.env.EXPO_PUBLIC_MAKERS_ACCOUNT_URL ??
      `${base}/contributions/corvanta`,
    supportEmail: served.supportEmail ?? process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@corvanta.example',
    translatorAllowedEmails:
      served.translatorAllowedEmails ??
      (process.env.EXPO_PUBLIC_TRANSLATOR_EMAILS ?? '').split(',').filter(Boolean),
    googleClientId: served.googleClientId ?? process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '',
    pushProjectId: served.pushProjectId ?? process.env.EXPO_PUBLIC_PUSH_PROJECT_ID ?? '',
    supportName: 'Corvanta Support',
    appVersion: APP_VERSION,
    buildNumber: 1,
    developerPages: served.developerPages ?? (process.env.EXPO_PUBLIC_DEVELOPER_PAGES === 'true' || __DEV__),
  };
}

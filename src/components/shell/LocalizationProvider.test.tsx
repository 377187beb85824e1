import { act, render, screen } from '@testing-library/react-native';
import { useMemo } from 'react';
import { Text } from 'react-native';
import { i18n } from '@/i18n';
import { fetchTable } from '@/i18n/tables';
import { pushSettingsWith, useSettingsStore } from '@/store/shell/settings';
import { LocalizationProvider, useLocalization } from './LocalizationProvider';

let mockRecover = () => {};
jest.mock('@/services/reachability', () => ({
  onServiceRecovered: (listener: () => void) => {
    mockRecover = listener;
    return () => {};
  },
}));

let localization: ReturnType<typeof useLocalization>;

function Choice() {
  localization = useLocalization();
  return null;
}

/** Keeps its text until `t` changes, as the compiler makes every component of the app do. */
function CancelLabel() {
  const { t } = useLocalization();
  return useMemo(() => <Text>{t('common.cancel')}</Text>, [t]);
}

const app = (
  <LocalizationProvider>
    <Choice />
    <CancelLabel />
  </LocalizationProvider>
);
const arrival = () => act(async () => {});
const german = { default: { common: { cancel: 'Abbrechen' } } };
const chosen = () => useSettingsStore.getState().settings.preferredLanguage;

pushSettingsWith(async () => 'synced');

beforeEach(() => {
  i18n.locale = 'en';
  useSettingsStore.getState().resetToDefaults();
  useSettingsStore.setState({ hasHydrated: true });
});

test('the first frame is in the stored language and already written text follows each change', async () => {
  fetchTable.de = async () => german;
  useSettingsStore.getState().updateLocalSetting('preferredLanguage', 'de');
  render(app);
  expect(screen.toJSON()).toBeNull();
  await arrival();
  screen.getByText('Abbrechen');

  await act(async () => void (await localization.setLanguage('en')));
  screen.getByText('Cancel');
  expect(chosen()).toBe('en');

  act(() => useSettingsStore.getState().applyServerUpdate({ preferredLanguage: 'de' }));
  await arrival();
  screen.getByText('Abbrechen');
});

test.each([7, true, ['de'], { code: 'de' }, '', 'xx'])(
  'the language %j is spoken in English',
  async (language) => {
    useSettingsStore.getState().applyServerUpdate({ preferredLanguage: language });
    render(app);
    await arrival();
    screen.getByText('Cancel');
  },
);

test('a language that cannot be loaded is not stored', async () => {
  fetchTable.fr = () => Promise.reject(new Error('offline'));
  render(app);
  await act(async () => expect(await localization.setLanguage('fr')).toBe(false));
  screen.getByText('Cancel');
  expect(chosen()).toBe('en');
});

test('a stored language that came in an outage is spoken after it', async () => {
  fetchTable.it = () => Promise.reject(new Error('offline'));
  render(app);
  act(() => useSettingsStore.getState().applyServerUpdate({ preferredLanguage: 'it' }));
  await arrival();
  screen.getByText('Cancel');
  fetchTable.it = async () => ({ default: { common: { cancel: 'Annulla' } } });
  mockRecover();
  await arrival();
  screen.getByText('Annulla');
});

import { act, render } from '@testing-library/react-native';
import { useColorScheme } from 'react-native';
import { useSettingsStore } from '@/store/shell/settings';
import { THEME_PALETTES, type ThemeContextValue, ThemeProvider, useThemeContext } from '.';

jest.mock('react-native/Libraries/Utilities/useColorScheme', () => ({
  default: jest.fn(),
  __esModule: true,
}));
const scheme = jest.mocked(useColorScheme);

let theme: ThemeContextValue;

function Reader() {
  theme = useThemeContext();
  return null;
}

const app = () => (
  <ThemeProvider>
    <Reader />
  </ThemeProvider>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the theme follows the device until the user chooses one, and switches rest for a moment', () => {
  scheme.mockReturnValue('dark');
  const view = render(app());
  expect(theme).toMatchObject({ themeMode: 'system', currentTheme: 'dark', colors: THEME_PALETTES.dark });
  scheme.mockReturnValue('unspecified');
  view.rerender(app());
  expect(theme.currentTheme).toBe('light');

  act(() => theme.setTheme('dark'));
  act(() => jest.advanceTimersByTime(100));
  act(() => theme.setTheme('light'));
  expect(theme).toMatchObject({ currentTheme: 'light', isTransitioning: true });
  act(() => jest.advanceTimersByTime(200));
  expect(theme.isTransitioning).toBe(false);
  expect(useSettingsStore.getState().settings.themeMode).toBe('light');
});

test.each([undefined, 'sepia'])('the stored theme "%s" is the light one', (themeMode) => {
  const { settings } = useSettingsStore.getState();
  useSettingsStore.setState({ settings: { ...settings, themeMode: themeMode as 'light' } });
  scheme.mockReturnValue('dark');
  render(app());
  expect(theme).toMatchObject({ themeMode: 'light', currentTheme: 'light', colors: THEME_PALETTES.light });
});

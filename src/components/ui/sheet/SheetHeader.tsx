/*
 * Offers a button for each listed theme mode and language and marks the current one. A press goes
 * to the app's own theme and localization contexts, not to state of the sheet, so whatever else
 * reads those contexts changes too.
 */
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type ThemeMode, useThemeContext } from '@/components/ui/theme';
import { SampleGroup, SampleRow, ShowButton } from './Sample';

const THEMES: ThemeMode[] = ['light', 'dark', 'system'];
/**
 * Matched with appLanguage by exact string; a language outside this list leaves these buttons
 * unselected.
 */
const LANGUAGES = ['en', 'de', 'ja', 'zh'];

/** Turns the whole page to another theme or language. */
export function SheetHeader() {
  // While isTransitioning is true a press on a theme does nothing; language buttons are not held
  // back.
  const { themeMode, setTheme, isTransitioning } = useThemeContext();
  const { appLanguage, setLanguage } = useLocalization();
  return (
    <SampleGroup title="Design sheet" from="The parts that every screen is made of">
      <SampleRow>
        {THEMES.map((mode) => (
          <ShowButton
            key={mode}
            text={mode}
            selected={mode === themeMode}
            onPress={() => !isTransitioning && setTheme(mode)}
          />
        ))}
        {LANGUAGES.map((language) => (
          <ShowButton
            key={language}
            text={language}
            selected={language === appLanguage}
            onPress={() => setLanguage(language)}
          />
        ))}
      </SampleRow>
    </SampleGroup>
  );
}

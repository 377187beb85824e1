/*
 * Shows the release notes as one card per version, below a heatmap of contributions. useChangelog
 * delivers the notes as one Markdown text, which is parsed here into versions and handed to the
 * list. Failure has to be asked before missing text: a failed load leaves the text null too, so
 * the other order would show the waiting state and no retry.
 */
import { router, Stack } from 'expo-router';
import { useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { BackButton, useHeaderOptions } from '@/components/ui/header';
import { KeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { type ChangelogVersion, parseVersionsFromMarkdown } from '@/domain/messages/changelog';
import { config } from '@/platform/config';
import { openLink } from '@/platform/openLink';
import { GitHubHeatmap } from './GitHubHeatmap';
import { useChangelog } from './useChangelog';
import { VersionCard } from './VersionCard';

/** What each version brought, under a year of its makers' work. */
export function ChangelogScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const headerOptions = useHeaderOptions();
  const scrollEnd = useScrollEnd();
  const { text, hasFailed, retry } = useChangelog();
  // Hooks must run in every render, hence the empty text while loading. The memo keeps the same
  // version objects until the text changes, which lets the memoised cards skip renders that have
  // another cause.
  const versions = useMemo(() => parseVersionsFromMarkdown(text ?? ''), [text]);
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <Stack.Screen
        options={{
          ...headerOptions,
          headerShown: true,
          title: t('about.changelog.title'),
          headerLeft: () => <BackButton onPress={goBack} />,
        }}
      />
      {hasFailed ? (
        <LoadFailed text={t('about.changelog.load_failed')} onRetry={retry} />
      ) : text === null ? (
        <ListLoading />
      ) : (
        <KeyedList
          records={versions}
          keyOf={keyOf}
          contentContainerStyle={{ padding: SCREEN_EDGE, paddingBottom: scrollEnd }}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={
            <Pressable
              role="link"
              onPress={() => void openLink(config.makersAccountUrl)}
              style={({ pressed }) => [styles.work, pressed && { opacity: 0.7 }]}
            >
              <GitHubHeatmap username={config.makersAccount} />
            </Pressable>
          }
          renderItem={({ item }) => <VersionCard version={item} colors={colors} />}
        />
      )}
    </View>
  );
}

/**
 * Versions are the list's keys, so one name must not head two entries of the notes.
 */
const keyOf = ({ version }: ChangelogVersion) => version;

/**
 * Defined outside the screen so that it stays one component type; made anew in each render, the
 * gaps would be unmounted and mounted again.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * A screen opened directly has no history to go back to. replace then puts the start page in its
 * place, so that going back from there doesn't lead here again.
 */
const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));

const styles = StyleSheet.create({
  screen: { flex: 1 },
  work: { marginBottom: SPACE.xl },
  gap: { height: SPACE.m },
});

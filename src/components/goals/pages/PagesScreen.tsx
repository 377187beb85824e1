import { router } from 'expo-router';
import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { SectionedListScreen } from '@/components/shell/SectionedListScreen';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { countsForLimit, type Page } from '@/domain/goals/page';
import { keyOfRecord } from '@/domain/records/recordWrites';
import { useRecordList } from '@/hooks/shell/useRecordList';
import type { MessageKey } from '@/i18n';
import { usePageLimit } from '@/store/goals/pageLimit';
import { pages } from '@/sync/goals/pages';
import { PageRow } from './PageRow';

/** From here on a limit is none that anybody reaches. */
const NO_LIMIT = 1000;

/** What the assistant and the user keep together. */
export function PagesScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { records, ...load } = useRecordList(pages);
  const limit = usePageLimit((held) => held.limit);
  const sections = useMemo(
    () =>
      SECTIONS.map(({ title, has }) => ({ key: title, items: records.filter(has) })).filter(
        ({ items }) => items.length > 0,
      ),
    [records],
  );
  return (
    <SectionedListScreen
      sections={sections}
      keyOf={keyOfRecord}
      rowHeight={ROW_HEIGHT}
      load={load}
      failedText="pages.load_failed"
      retryText="pages.retry"
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        limit !== null && limit < NO_LIMIT ? (
          <Text style={[styles.limit, { color: colors.textSecondary }]}>
            {t('pages.limit', { used: records.filter(countsForLimit).length, limit })}
          </Text>
        ) : null
      }
      empty={<ScreenMessage doodle="document" title={t('pages.empty_title')} text={t('pages.empty_body')} />}
      renderHeading={({ key }) => (
        <Text role="heading" style={[styles.title, { color: colors.textSecondary }]}>
          {t(key)}
        </Text>
      )}
      renderItem={(page, place) => <PageRow page={page} {...place} onPress={openPage} />}
    />
  );
}

/** Of pages with and without a line of progress. */
const ROW_HEIGHT = 100;

interface Section {
  title: MessageKey;
  has(page: Page): boolean;
}

const isArchived = ({ status }: Page) => status === 'ARCHIVED';

const SECTIONS: Section[] = [
  { title: 'pages.section_tracked', has: (page) => !isArchived(page) && page.tracked },
  { title: 'pages.section_all', has: (page) => !isArchived(page) && !page.tracked },
  { title: 'pages.section_archived', has: isArchived },
];

const openPage = ({ id }: Page) => router.push({ pathname: '/pages/[id]', params: { id: `${id}` } });

const styles = StyleSheet.create({
  content: { paddingTop: 0 },
  limit: { marginTop: SPACE.s, fontSize: TEXT_SIZE.small, textAlign: 'right' },
  title: {
    marginTop: SPACE.l,
    marginBottom: SPACE.s,
    fontSize: TEXT_SIZE.small,
    fontWeight: '600',
  },
});

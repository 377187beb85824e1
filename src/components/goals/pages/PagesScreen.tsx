import { router } from 'expo-router';
import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { countsForLimit, type Page } from '@/domain/goals/page';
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
  const rows = useMemo(() => SECTIONS.flatMap((section) => rowsOf(section, records)), [records]);
  return (
    <RecordListScreen
      items={rows}
      keyOf={keyOf}
      load={load}
      failedText="pages.load_failed"
      retryText="pages.retry"
      maintainVisibleContentPosition={ANCHORED_TO_NOTHING}
      contentContainerStyle={styles.content}
      getItemType={({ page }) => (page ? 'page' : 'title')}
      ListHeaderComponent={
        limit !== null && limit < NO_LIMIT ? (
          <Text style={[styles.limit, { color: colors.textSecondary }]}>
            {t('pages.limit', { used: records.filter(countsForLimit).length, limit })}
          </Text>
        ) : null
      }
      empty={<ScreenMessage doodle="document" title={t('pages.empty_title')} text={t('pages.empty_body')} />}
      renderItem={({ page, title, isFirst, isLast }) =>
        page ? (
          <PageRow page={page} isFirst={isFirst} isLast={isLast} onPress={openPage} />
        ) : (
          <Text role="heading" style={[styles.title, { color: colors.textSecondary }]}>
            {t(title)}
          </Text>
        )
      }
    />
  );
}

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

/** A title, or one of the pages under it. */
interface Row {
  title: MessageKey;
  page?: Page;
  isFirst: boolean;
  isLast: boolean;
}

function rowsOf({ title, has }: Section, records: readonly Page[]): Row[] {
  const own = records.filter(has);
  if (own.length === 0) return [];
  return [
    { title, isFirst: false, isLast: false },
    ...own.map((page, place) => ({ title, page, isFirst: place === 0, isLast: place === own.length - 1 })),
  ];
}

const keyOf = ({ page, title }: Row) => (page ? `page-${page.id}` : title);
const openPage = ({ id }: Page) => router.push({ pathname: '/pages/[id]', params: { id: `${id}` } });

/** A page that was changed moves up, and whoever looks stays where they are. */
const ANCHORED_TO_NOTHING = { disabled: true };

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

import { Stack, useRouter } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { DropdownMenu, Header } from '@/components/ui/header';
import { ChatMarkdown, getChatMarkdownConfig, preprocessMarkdown } from '@/components/ui/markdown';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { Page } from '@/domain/goals/page';
import { useOneRecord } from '@/hooks/shell/useOneRecord';
import { deletePage, pages, savePageEdit } from '@/sync/goals/pages';
import { purposeLabelKey, statusLabelKey } from '../pageLook';
import { ConflictNote } from './ConflictNote';
import { PageEditor } from './PageEditor';
import { PageItems } from './PageItems';
import { PageProgress, TrackedBadge } from './PageProgress';

/** One page: to read, to tick, and to write on. */
export function PageScreen({ id }: { id?: string }) {
  const router = useRouter();
  const { t } = useLocalization();
  const { record: page, ...load } = useOneRecord(pages, Number(id) || 0);
  const [isEditing, setIsEditing] = useState(false);
  const closeEditor = useCallback(() => setIsEditing(false), []);
  const [isAsking, setIsAsking] = useState(false);
  if (page && isEditing) return <PageEditor page={page} onClose={closeEditor} />;
  return (
    <>
      <Stack.Screen
        options={{
          title: t(page ? purposeLabelKey(page.purpose) : 'pages.title'),
          headerLeft: () => <Header.BackButton onPress={() => leave(router)} />,
          headerRight: () =>
            page ? (
              <View style={styles.buttons}>
                <Header.EditButton onPress={() => setIsEditing(true)} />
                <PageMenu page={page} onDelete={() => setIsAsking(true)} />
              </View>
            ) : null,
        }}
      />
      <OneRecordScreen load={load} failedText="pages.load_failed" onRefresh={load.refresh}>
        {() => (page ? <PageContent page={page} /> : null)}
      </OneRecordScreen>
      <ConfirmDialog
        visible={isAsking}
        type="danger"
        title={t('pages.delete_title')}
        message={t('pages.delete_confirm')}
        confirmText={t('common.delete')}
        onCancel={() => setIsAsking(false)}
        onConfirm={() => {
          setIsAsking(false);
          if (page) deletePage(page.id);
          leave(router);
        }}
      />
    </>
  );
}

function PageContent({ page }: { page: Page }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { id, title, status, tracked, content } = page;
  return (
    <>
      <View style={styles.head}>
        <Text role="heading" selectable style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <View style={styles.meta}>
          <Text style={[styles.small, { color: colors.textSecondary }]}>{t(statusLabelKey(status))}</Text>
          {tracked ? <TrackedBadge /> : null}
        </View>
        <PageProgress page={page} />
      </View>
      <ConflictNote pageId={id} items={page.tasks ?? []} />
      {content.trim() ? (
        <ChatMarkdown config={getChatMarkdownConfig(colors)}>{preprocessMarkdown(content)}</ChatMarkdown>
      ) : null}
      {page.tasks ? <PageItems items={page.tasks} onChange={(tasks) => savePageEdit(id, { tasks })} /> : null}
    </>
  );
}

/** What can be done with a whole page. */
function PageMenu({ page, onDelete }: { page: Page; onDelete: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { id, tracked, status } = page;
  const isArchived = status === 'ARCHIVED';
  return (
    <DropdownMenu
      accessibilityLabel={t('controls.more')}
      iconFamily="rounded"
      triggerIconFamily="classic"
      items={[
        {
          id: 'track',
          title: t(tracked ? 'pages.unfollow' : 'pages.follow'),
          icon: tracked ? 'eye-off-outline' : 'eye-outline',
          onPress: () => savePageEdit(id, { tracked: !tracked }),
        },
        {
          id: 'archive',
          title: t(isArchived ? 'pages.bring_back' : 'pages.archive'),
          icon: 'archive-outline',
          onPress: () => savePageEdit(id, { status: isArchived ? 'ACTIVE' : 'ARCHIVED' }),
        },
        {
          id: 'delete',
          title: t('pages.delete_title'),
          icon: 'trash-outline',
          color: colors.status.error,
          apart: true,
          onPress: onDelete,
        },
      ]}
    />
  );
}

function leave(router: ReturnType<typeof useRouter>): void {
  if (router.canGoBack()) router.back();
  else router.replace('/pages');
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
  head: { gap: SPACE.s },
  title: { fontSize: 24, lineHeight: 30, fontWeight: '700' },
  meta: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  small: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
});

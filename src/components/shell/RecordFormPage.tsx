import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DeleteButton, DraftNote, MainButton } from '@/components/ui/form';
import { FormHeader } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import type { useRecordForm } from '@/hooks/shell/useRecordForm';
import { ListLoading } from './ListLoading';
import { useLocalization } from './LocalizationProvider';

interface Props {
  form: Pick<
    ReturnType<typeof useRecordForm>,
    'isLoading' | 'isSaving' | 'isRestored' | 'discardDraft' | 'goBack'
  >;
  title: string;
  loadingText?: string;
  /** All that has to be there is there. */
  canSave: boolean;
  onSave: () => void;
  /** Of a button at the form's foot that saves, too; left out, only the header has one. */
  saveText?: string;
  /** Asks first where that is needed. Left out while there is nothing to delete. */
  onDelete?: () => void;
  children: ReactNode;
}

/** The page around the fields of a `useRecordForm`. */
export function RecordFormPage(props: Props) {
  const { form, title, loadingText, canSave, onSave, saveText, onDelete, children } = props;
  const { isSaving } = form;
  const { t } = useLocalization();
  return (
    <>
      <FormHeader
        title={title}
        loading={isSaving}
        canSave={canSave && !form.isLoading}
        onSave={onSave}
        onBack={form.goBack}
      />
      {form.isLoading ? (
        <ListLoading text={loadingText} />
      ) : (
        <ScreenScroll>
          {form.isRestored ? (
            <DraftNote onDiscard={form.discardDraft} style={{ marginTop: SPACE.s }} />
          ) : null}
          {children}
          <View style={{ marginTop: saveText ? SPACE.xl : SPACE.s, marginHorizontal: SCREEN_EDGE }}>
            {saveText ? (
              <MainButton text={saveText} busy={isSaving} disabled={!canSave} onPress={onSave} />
            ) : null}
            {onDelete ? (
              <DeleteButton text={t('common.delete')} disabled={isSaving} onPress={onDelete} />
            ) : null}
          </View>
        </ScreenScroll>
      )}
    </>
  );
}

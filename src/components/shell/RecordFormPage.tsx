import type { ReactNode } from 'react';
import { DraftNote } from '@/components/ui/form';
import { FormHeader } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { SPACE } from '@/components/ui/theme';
import type { useRecordForm } from '@/hooks/shell/useRecordForm';
import { ListLoading } from './ListLoading';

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
  children: ReactNode;
}

/** The page around the fields of a `useRecordForm`. */
export function RecordFormPage({ form, title, loadingText, canSave, onSave, children }: Props) {
  return (
    <>
      <FormHeader
        title={title}
        loading={form.isSaving}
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
        </ScreenScroll>
      )}
    </>
  );
}

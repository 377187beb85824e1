// Nobody opens it yet: it is for a screen that edits the whole profile at once, where now each field is
// edited in its place.

import { useEffect, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { ToastProvider, useToast } from '@/components/ui/toast';
import type { AppUser } from '@/domain/account/appUser';
import { type AccountEdit, AccountEditSheet } from './edit/AccountEditSheet';

interface AccountEditFormProps {
  visible: boolean;
  user: AppUser | null | undefined;
  /** Updates the profile, says how that went, and hides the form after a success. */
  onSave: (edit: AccountEdit) => Promise<void>;
  onCancel: () => void;
  /** A save runs. */
  loading?: boolean;
}

/** Changes the user's name, address and picture in a sheet over the screen. */
export function AccountEditForm({ visible, user, onSave, onCancel, loading = false }: AccountEditFormProps) {
  const { t } = useLocalization();
  const toast = useToast();
  const [edit, setEdit] = useEdit(user);
  // An upload takes a while: what counts is the text at its end.
  const lastEdit = useRef(edit);
  useEffect(() => {
    lastEdit.current = edit;
  }, [edit]);

  const save = (changed: AccountEdit) =>
    onSave({ ...changed, nickname: changed.nickname.trim(), email: changed.email.trim() }).catch(
      () => undefined,
    );
  const cancel = () => {
    if (user) setEdit(editOf(user));
    onCancel();
  };
  const keepAvatar = async (avatarUrl: string) => {
    const changed = { ...lastEdit.current, avatarUrl };
    setEdit(changed);
    await save(changed);
    toast.showSuccess(t('profile.account_edit.avatar_updated'), t('profile.account_edit.avatar_saved'));
    onCancel();
  };

  return (
    <ModalLayer
      visible={visible}
      animation="slide"
      label={t('profile.account_edit.title')}
      onRequestClose={cancel}
    >
      {/* The screen's own toasts lie hidden beneath the sheet. */}
      <ToastProvider>
        <AccountEditSheet
          edit={edit}
          isSaving={loading}
          onEdit={setEdit}
          onSave={() => save(edit)}
          onCancel={cancel}
          onNewAvatar={keepAvatar}
        />
      </ToastProvider>
    </ModalLayer>
  );
}

const editOf = (user: AppUser | null | undefined): AccountEdit => ({
  nickname: user?.nickname ?? '',
  email: user?.email ?? '',
  avatarUrl: user?.avatarUrl,
});

/** What has been typed. Each text gives way only when what the user's record says in its place has changed. */
function useEdit(user: AppUser | null | undefined) {
  const stored = editOf(user);
  const [lastStored, setLastStored] = useState(stored);
  const [edit, setEdit] = useState(stored);
  const fields = Object.keys(stored) as (keyof AccountEdit)[];
  const changed = fields.filter((field) => stored[field] !== lastStored[field]);
  if (user && changed.length > 0) {
    setLastStored(stored);
    setEdit({ ...edit, ...Object.fromEntries(changed.map((field) => [field, stored[field]])) });
  }
  return [edit, setEdit] as const;
}

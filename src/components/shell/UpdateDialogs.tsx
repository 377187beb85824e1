import { CustomDialog } from '@/components/ui/dialogs';
import type { Translate } from '@/i18n';
import { config } from '@/platform/config';
import { openLink } from '@/platform/openLink';
import type { UpdateInfo } from '@/store/shell/update';

export interface UpdateDialogProps {
  showUpdateDialog: boolean;
  setShowUpdateDialog: (show: boolean) => void;
  showAppUpdateDialog: boolean;
  setShowAppUpdateDialog: (show: boolean) => void;
  updateInfo: UpdateInfo | null;
  dismissUpdateForToday: () => Promise<void>;
}

interface Props extends UpdateDialogProps {
  t: Translate;
  locale: string;
}

/** Tells of fetched code that waits for the next start, and of a newer release to download. */
export function UpdateDialogs({ t, locale, ...props }: Props) {
  const { updateInfo, setShowUpdateDialog, setShowAppUpdateDialog } = props;
  const isForced = updateInfo?.forceUpdate === true;
  const closeNotice = () => setShowUpdateDialog(false);
  const hideRelease = () => setShowAppUpdateDialog(false);
  return (
    <>
      <CustomDialog
        visible={props.showUpdateDialog}
        onClose={closeNotice}
        title={t('updates.new_version_title')}
        message={t('updates.reopen_message')}
        icon="rocket"
        primaryButton={{ text: t('updates.got_it'), onPress: closeNotice }}
      />
      <CustomDialog
        visible={props.showAppUpdateDialog}
        onClose={isForced ? () => {} : hideRelease}
        title={t('updates.app_update_title', { version: updateInfo?.latestVersion ?? '' })}
        message={t('updates.app_update_message')}
        icon="download"
        primaryButton={{
          text: t('updates.app_update_button_android'),
          onPress: () => {
            void openLink(updateInfo?.downloadUrl || `${config.websiteUrl}/${locale || 'en'}/download`);
            hideRelease();
          },
        }}
        secondaryButton={
          isForced
            ? undefined
            : {
                text: t('updates.remind_later'),
                onPress: () => {
                  void props.dismissUpdateForToday();
                  hideRelease();
                },
              }
        }
      />
    </>
  );
}

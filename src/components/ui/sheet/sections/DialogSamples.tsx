/*
 * Opens each kind of dialog from a button, using one state value that names the dialog now shown.
 * Because there is just one value, two of these dialogs can't be open together, and close resets
 * it to null. The alert stands apart: it is started by a call to showAlert and leaves no trace in
 * this state. Some answers appear as toasts, others simply close the dialog.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { ConfirmDialog, CustomDialog, PillButton, showAlert } from '@/components/ui/dialogs';
import { BottomSheet } from '@/components/ui/dialogs/BottomSheet';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { SampleGroup, SampleRow, ShowButton } from '../Sample';

/**
 * A new dialog needs a name here, a button that sets it and an element below that compares with
 * it. The union makes the compiler reject a misspelt name in either place; null means that none is
 * open.
 */
type Shown =
  | 'confirm'
  | 'danger'
  | 'success'
  | 'busy'
  | 'notice'
  | 'trash'
  | 'long'
  | 'words'
  | 'fails'
  | 'sheet'
  | null;

/**
 * The space at the end keeps the repeated sentences apart.
 */
const LONG = 'A long message scrolls inside the card while its buttons stay in reach. '.repeat(30);

export function DialogSamples() {
  const [shown, setShown] = useState<Shown>(null);
  const { colors } = useThemeContext();
  const { showError, showInfo } = useToast();
  const close = () => setShown(null);
  // Spread first into every ConfirmDialog, so the props written after it replace these. The
  // long-words sample changes only the button texts and keeps this title and message. The failing
  // one replaces onConfirm with a handler that shows an error toast and leaves shown alone, so the
  // dialog stays open until onCancel closes it.
  const confirm = {
    title: 'Finish the day?',
    message: 'Open tasks move to tomorrow.',
    onConfirm: close,
    onCancel: close,
  };
  // The confirm and custom dialogs are always mounted and follow their visible prop. BottomSheet
  // gets no such prop: it is mounted only while shown is 'sheet', and close removes it by
  // unmounting. The busy dialog keeps loading for as long as it is open, since nothing here ends
  // it. In the alert, Cancel has no handler, so no toast follows it, unlike the other two choices.
  return (
    <SampleGroup title="Dialogs" from="@/components/ui/dialogs">
      <SampleRow>
        <ShowButton text="Confirm" onPress={() => setShown('confirm')} />
        <ShowButton text="Danger" onPress={() => setShown('danger')} />
        <ShowButton text="Success" onPress={() => setShown('success')} />
        <ShowButton text="Busy" onPress={() => setShown('busy')} />
        <ShowButton text="Illustrated" onPress={() => setShown('notice')} />
        <ShowButton text="Illustrated, trash" onPress={() => setShown('trash')} />
        <ShowButton text="Long text" onPress={() => setShown('long')} />
        <ShowButton text="Long words" onPress={() => setShown('words')} />
        <ShowButton text="Fails" onPress={() => setShown('fails')} />
        <ShowButton text="Sheet" onPress={() => setShown('sheet')} />
        <ShowButton
          text="Alert"
          onPress={() =>
            showAlert('Change the picture', undefined, [
              { text: 'Take a photo', onPress: () => showInfo('Take a photo') },
              { text: 'Choose from the gallery', onPress: () => showInfo('Choose from the gallery') },
              { text: 'Cancel', style: 'cancel' },
            ])
          }
        />
      </SampleRow>
      <SampleRow>
        <PillButton kind="secondary" text="Later" onPress={() => showInfo('Later')} />
        <PillButton text="Start" onPress={() => showInfo('Start')} />
        <PillButton kind="destructive" text="Delete" onPress={() => showInfo('Delete')} />
      </SampleRow>
      <ConfirmDialog {...confirm} visible={shown === 'confirm'} />
      <ConfirmDialog
        {...confirm}
        visible={shown === 'danger'}
        type="danger"
        title="Delete this conversation?"
        message="It can't be brought back."
        confirmText="Delete"
      />
      <ConfirmDialog
        {...confirm}
        visible={shown === 'success'}
        type="success"
        title="All done"
        message="Every step of this task is finished."
        showCancelButton={false}
      />
      <ConfirmDialog {...confirm} visible={shown === 'busy'} loading />
      <ConfirmDialog
        {...confirm}
        visible={shown === 'words'}
        confirmText="Benachrichtigungen einschalten"
        cancelText="Später entscheiden"
      />
      <ConfirmDialog
        {...confirm}
        visible={shown === 'fails'}
        confirmText="Try it"
        onConfirm={() => showError("That didn't work", 'The dialog stays open, the toast lies over it')}
      />
      <CustomDialog
        visible={shown === 'notice'}
        onClose={close}
        dismissOnBackdrop
        icon="bullseye"
        title="Ready for 25 minutes?"
        message="One thing, side by side. The rest can wait."
        secondaryButton={{ text: 'Not now', onPress: close }}
        primaryButton={{ text: 'Begin', onPress: close }}
      />
      <CustomDialog
        visible={shown === 'trash'}
        onClose={close}
        icon="trash"
        title="Delete the plan?"
        message="Its pages go with it."
        secondaryButton={{ text: 'Keep it', onPress: close }}
        primaryButton={{ text: 'Delete', onPress: close }}
      />
      <CustomDialog
        visible={shown === 'long'}
        onClose={close}
        title="What is new"
        message={LONG}
        primaryButton={{ text: 'Fine', onPress: close }}
      />
      {shown === 'sheet' ? (
        <BottomSheet label="A sheet" closeLabel="Close" onClose={close}>
          <Text style={{ padding: SPACE.xl, color: colors.text }}>It rises with the keyboard.</Text>
        </BottomSheet>
      ) : null}
    </SampleGroup>
  );
}

import { Stack } from 'expo-router';
import { useLayoutEffect, useRef } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { BackButton, HeaderSaveButton, useHeaderOptions } from '@/components/ui/header';

interface Props {
  isEditing: boolean;
  canSave: boolean;
  onSave: () => void;
  onBack: () => void;
}

/** The form's title between the ways out. New options draw the whole stack anew, so typing must not bring any. */
export function TaskFormHeader({ isEditing, canSave, onSave, onBack }: Props) {
  const { t } = useLocalization();
  const shared = useHeaderOptions();
  const latest = useRef({ onSave, onBack });
  useLayoutEffect(() => {
    latest.current = { onSave, onBack };
  }, [onSave, onBack]);
  return (
    <Stack.Screen
      options={{
        ...shared,
        title: t(isEditing ? 'task_form.title_edit' : 'task_form.title_new'),
        headerLeft: () => <BackButton onPress={() => latest.current.onBack()} />,
        headerRight: () => (
          <HeaderSaveButton
            // The device has the task at once; the service hears of it behind.
            loading={false}
            disabled={!canSave}
            onPress={() => latest.current.onSave()}
            testID="task-save-button"
          />
        ),
      }}
    />
  );
}

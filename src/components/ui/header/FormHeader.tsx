import { Stack } from 'expo-router';
import { useLayoutEffect, useRef } from 'react';
import { BackButton } from './Header';
import { HeaderSaveButton } from './HeaderSaveButton';

interface FormHeaderProps {
  title: string;
  /** It is being saved. */
  loading?: boolean;
  canSave?: boolean;
  onSave: () => void;
  onBack: () => void;
  testID?: string;
}

/** A form's title between the ways out. New options draw the whole stack anew, so typing must not bring any. */
export function FormHeader({
  title,
  loading = false,
  canSave = true,
  onSave,
  onBack,
  testID,
}: FormHeaderProps) {
  const latest = useRef({ onSave, onBack });
  useLayoutEffect(() => {
    latest.current = { onSave, onBack };
  }, [onSave, onBack]);
  return (
    <Stack.Screen
      options={{
        title,
        headerLeft: () => <BackButton onPress={() => latest.current.onBack()} />,
        headerRight: () => (
          <HeaderSaveButton
            loading={loading}
            disabled={!canSave}
            onPress={() => latest.current.onSave()}
            testID={testID}
          />
        ),
      }}
    />
  );
}

import { Stack, useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Header, HeaderTitle, SIDES_OF_TWO } from '@/components/ui/header';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import type { Task } from '@/domain/tasks/task';
import { taskFormParams } from '@/domain/tasks/taskForm';
import { useTaskChat } from '@/hooks/tasks/useTaskChat';

/** The ways from a task to its conversation and to its form. */
export function TaskDetailHeader({ task }: { task: Task }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const router = useRouter();
  const chat = useTaskChat(task);
  const edit = () =>
    router.push({ pathname: '/task-form', params: { ...taskFormParams(task), returnTo: 'task-detail' } });
  return (
    <Stack.Screen
      options={{
        headerTitle: (title) => <HeaderTitle {...title} sides={SIDES_OF_TWO} />,
        headerRight: () => (
          <View style={styles.buttons}>
            <Header.Button
              icon="comment-o"
              size={20}
              accessibilityLabel={t('navigation.chat')}
              disabled={chat.isOpening}
              onPress={chat.open}
            >
              {chat.isOpening ? <Spinner size="small" color={colors.icon} /> : undefined}
            </Header.Button>
            <Header.EditButton onPress={edit} />
          </View>
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: SPACE.xs } });

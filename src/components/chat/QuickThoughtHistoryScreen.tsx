import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { ChatHistoryList } from './history/ChatHistoryList';

/** What the user has written to the assistant, day by day. */
export function QuickThoughtHistoryScreen() {
  const { colors } = useThemeContext();
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <ChatHistoryList showStats={false} dateFilterOnly />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

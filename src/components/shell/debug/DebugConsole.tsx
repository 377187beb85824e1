import { Dimensions, FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { copyText } from '@/platform/clipboard';
import { type DebugLogEntry, useDebugStore } from '@/store/shell/debug';
import { clockText, debugText } from './debugText';

const HEIGHT = Dimensions.get('window').height * 0.55;

/** The debug log in a panel at the bottom of the screen. Its words are for the makers and stay English. */
export function DebugConsole({ onClose }: { onClose: () => void }) {
  const { logs, clearLogs, disable } = useDebugStore();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { height: HEIGHT + bottom, paddingBottom: bottom }]}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          Debug Console
        </Text>
        <HeaderAction text="Copy" onPress={() => void copyText(debugText(logs))} />
        <HeaderAction text="Clear" onPress={clearLogs} />
        <HeaderAction text="Off" color="#F87171" onPress={disable} />
        <HeaderAction text="X" label="Close" onPress={onClose} />
      </View>
      <FlatList
        data={logs}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <LogRow entry={item} />}
        ListEmptyComponent={<Text style={styles.empty}>No logs yet</Text>}
      />
    </View>
  );
}

interface ActionProps {
  text: string;
  label?: string;
  color?: string;
  onPress: () => void;
}

function HeaderAction({ text, label = text, color = '#93C5FD', onPress }: ActionProps) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.action}>
      <Text style={[styles.actionText, { color }]}>{text}</Text>
    </Pressable>
  );
}

function LogRow({ entry }: { entry: DebugLogEntry }) {
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.line}>
        <Text style={styles.time}>{clockText(entry.timestamp)} </Text>
        <Text style={styles.tag}>[{entry.tag}] </Text>
        {entry.message}
      </Text>
      {entry.data === undefined ? null : (
        <Text selectable style={styles.data}>
          {JSON.stringify(entry.data, null, 2)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: '#111827',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    zIndex: 9999,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    paddingRight: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#374151',
  },
  title: { flex: 1, color: '#F9FAFB', fontSize: 15, fontWeight: '600' },
  action: {
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  actionText: { fontSize: 14, fontWeight: '600' },
  row: { paddingHorizontal: 16, paddingVertical: 6 },
  line: { color: '#E5E7EB', fontSize: 12 },
  time: { color: '#9CA3AF', fontVariant: ['tabular-nums'] },
  tag: { color: '#93C5FD', fontWeight: '600' },
  data: { color: '#9CA3AF', fontSize: 11, fontFamily: 'monospace', marginTop: 2 },
  empty: { color: '#9CA3AF', fontSize: 13, textAlign: 'center', marginTop: 32 },
});

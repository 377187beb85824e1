import { Text } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { styles } from './styles';

/** What the assistant writes. */
export function MessageMarkdown({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return (
    <Text selectable style={[styles.text, { color: colors.text }]}>
      {text}
    </Text>
  );
}

import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { conversationDrawerStyles } from './drawerLook';

/** Heads a part of the drawer's list; the children stand at its end. */
export function DrawerSection({ title, children }: { title: string; children?: ReactNode }) {
  const { colors } = useThemeContext();
  return (
    <View style={conversationDrawerStyles.section}>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[conversationDrawerStyles.heading, { color: colors.textSecondary }]}
      >
        {title}
      </Text>
      {children}
    </View>
  );
}

import { Pressable, Text, View } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { chosenState } from '@/components/ui/keyboard';
import { useThemeContext } from '@/components/ui/theme';
import { conversationDrawerStyles, HIGHLIGHT } from './drawerLook';

interface Props {
  icon: RoundedGlyph;
  label: string;
  onPress: () => void;
  isActive?: boolean;
  /** For an invitation among rows of what there is. */
  isFaint?: boolean;
  /** For a row that shows and hides others, which a screen reader calls by its `group`. */
  group?: { name: string; isExpanded: boolean };
}

/** Leads somewhere else from the drawer. */
export function NavRow({ icon, label, onPress, isActive = false, isFaint = false, group }: Props) {
  const { colors, currentTheme } = useThemeContext();
  const color = isFaint ? colors.textSecondary : colors.text;
  return (
    <Pressable
      role="button"
      {...chosenState(isActive)}
      aria-label={group && `${group.name} ${label}`.trim()}
      aria-expanded={group?.isExpanded}
      onPress={onPress}
      style={({ pressed }) => [
        conversationDrawerStyles.row,
        (isActive || pressed) && { backgroundColor: HIGHLIGHT[currentTheme] },
      ]}
    >
      <View style={conversationDrawerStyles.icon}>
        <Glyph family="rounded" name={icon} size={19} color={color} />
      </View>
      <Text
        numberOfLines={1}
        style={[conversationDrawerStyles.label, { color, fontWeight: isActive ? '600' : '500' }]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

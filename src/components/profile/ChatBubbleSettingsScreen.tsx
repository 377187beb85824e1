import { StyleSheet, View } from 'react-native';
import { useChatBubbleColorContext } from '@/components/chat/ChatBubbleColorProvider';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ColorSwatches } from '@/components/ui/form';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsSection } from '@/components/ui/settings';
import { Slider } from '@/components/ui/slider';
import { SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { MUTED_BUBBLE_COLORS } from '@/domain/chat/bubblePalette';
import type { ChatBubbleColorSettings } from '@/domain/settings/appSettings';
import { BubblePreview } from './BubblePreview';

const PALETTE = [
  'brandOrange',
  'brandBlue',
  'brandGreen',
  'orange',
  'blue',
  'green',
  'pink',
  'purple',
  'gray',
];

/** Colours the user's own bubbles. Every touch counts at once, in all chats. */
export function ChatBubbleSettingsScreen() {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const bubbles = useChatBubbleColorContext();
  const { mainConversation, secondaryConversation, textColor, colorShade } = bubbles.settings;
  const mainColor = bubbles.getMainColor(currentTheme);
  const swatches = PALETTE.map((id) => ({ id, color: MUTED_BUBBLE_COLORS[id]?.[currentTheme] ?? '' }));
  const [main, other] = [t('chat_bubble.main_chat'), t('chat_bubble.other_chat')];
  return (
    <ScreenScroll>
      <SettingsSection title={main}>
        <BubblePreview color={mainColor} />
        <ColorSwatches
          label={main}
          swatches={swatches}
          columns={5}
          value={mainConversation}
          onChange={bubbles.setMainConversationColor}
        />
        <View style={styles.shade}>
          <Slider
            label={t('chat_bubble.shade')}
            value={colorShade}
            min={0}
            max={100}
            color={mainColor}
            onChange={bubbles.setColorShade}
          />
        </View>
      </SettingsSection>
      <SettingsSection title={other}>
        <BubblePreview color={bubbles.getSecondaryColor(currentTheme)} />
        <ColorSwatches
          label={other}
          swatches={swatches}
          columns={5}
          value={secondaryConversation}
          onChange={bubbles.setSecondaryConversationColor}
        />
      </SettingsSection>
      <SettingsSection title={t('chat_bubble.text_color')}>
        <ColorSwatches
          label={t('chat_bubble.text_color')}
          swatches={[
            { id: 'black', color: '#000000' },
            { id: 'white', color: '#FFFFFF', tick: '#000000', edge: withAlpha(colors.text, 0x26) },
          ]}
          columns={5}
          value={textColor}
          onChange={(id) => bubbles.setTextColor(id as ChatBubbleColorSettings['textColor'])}
        />
      </SettingsSection>
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({ shade: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.m } });

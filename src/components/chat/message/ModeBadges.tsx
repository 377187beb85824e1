import { Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { styles } from './styles';

interface ModeBadgesProps {
  isUser: boolean;
  metadata?: ChatMessageMetadata;
}

/** In which mode a reply was given. */
export function ModeBadges({ isUser, metadata }: ModeBadgesProps) {
  const { t } = useLocalization();
  if (isUser) return null;
  const isBrainstorm = metadata?.chatMode === 'brainstorm';
  return (
    <>
      {metadata?.chatMode ? (
        <ModeBadge
          icon={isBrainstorm ? 'bulb-outline' : 'map-outline'}
          text={t(isBrainstorm ? 'chat.action_brainstorm' : 'chat.action_plan')}
        />
      ) : null}
      {metadata?.planModeComplete ? (
        <ModeBadge icon="checkmark-circle-outline" text={t('chat.plan_complete')} />
      ) : null}
    </>
  );
}

function ModeBadge({ icon, text }: { icon: RoundedGlyph; text: string }) {
  const { colors, currentTheme } = useThemeContext();
  return (
    <View style={[styles.modeBadge, { backgroundColor: FILL[currentTheme] }]}>
      <Glyph family="rounded" name={icon} size={14} color={colors.textSecondary} />
      <Text style={[styles.modeBadgeText, { color: colors.textSecondary }]}>{text}</Text>
    </View>
  );
}

const FILL = { light: 'rgba(0,0,0,0.05)', dark: 'rgba(255,255,255,0.08)' };

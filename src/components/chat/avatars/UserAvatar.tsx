import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Image } from '@/components/ui/image';
import { readableOn, useThemeContext } from '@/components/ui/theme';
import { getInitials, initialsColor } from '@/domain/account/initials';
import { AvatarFrame, type AvatarLook } from './AvatarFrame';

interface UserAvatarProps extends AvatarLook {
  avatarUrl?: string | null;
  username?: string | null;
}

/** A person's picture, or their initials. */
export function UserAvatar({ size = 32, avatarUrl, username, ...look }: UserAvatarProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const name = username || t('chat.user_default');
  const fill = initialsColor(name);
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <AvatarFrame {...look} size={size} glowColor={colors.button.primary} hatSide="right">
      {avatarUrl ? (
        <Image
          source={avatarUrl}
          recyclingKey={avatarUrl}
          contentFit="cover"
          cachePolicy="memory-disk"
          alt=""
          style={circle}
        />
      ) : (
        <View style={[styles.initials, circle, { backgroundColor: fill }]}>
          <Text
            allowFontScaling={false}
            style={[styles.letters, { fontSize: size * 0.4, color: readableOn(fill) }]}
          >
            {getInitials(name)}
          </Text>
        </View>
      )}
    </AvatarFrame>
  );
}

const styles = StyleSheet.create({
  initials: { alignItems: 'center', justifyContent: 'center' },
  letters: { fontWeight: '600', textAlign: 'center' },
});

import { Image } from '@/components/ui/image';
import { useThemeContext } from '@/components/ui/theme';
import { useCompanionFields } from '@/hooks/companion/useCompanionFields';
import { config } from '@/platform/config';
import { AvatarFrame, type AvatarLook } from './AvatarFrame';

/** The companion's picture; the app's raven until it has one. */
export function AIAvatar({ size = 32, ...look }: AvatarLook) {
  const { colors } = useThemeContext();
  const { companionAvatarUrl } = useCompanionFields();
  return (
    <AvatarFrame {...look} size={size} glowColor={colors.accent.blue} hatSide="left">
      <Image
        source={companionAvatarUrl || AI_AVATAR_URL}
        placeholder={RAVEN}
        placeholderContentFit="cover"
        contentFit="cover"
        cachePolicy="disk"
        alt=""
        style={{ width: size, height: size, borderRadius: size / 2 }}
      />
    </AvatarFrame>
  );
}

export const AI_AVATAR_URL = `${config.picturesUrl}/system/logo_bw.png`;
/** The same picture, for when the network is slow or away. */
const RAVEN = require('../../../../assets/images/logo_bw.png');

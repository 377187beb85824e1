import { Logo } from '@/components/ui/illustrations';
import { Image } from '@/components/ui/image';
import { useCompanionFields } from '@/hooks/companion/useCompanionFields';

/** Whom one talks to, beside their name in a header; without a picture, the app's logo. */
export function CompanionPicture({ size }: { size: number }) {
  const { companionAvatarUrl } = useCompanionFields();
  if (!companionAvatarUrl) return <Logo size={size} radius={size / 4} />;
  const round = { width: size, height: size, borderRadius: size / 2 };
  return <Image source={companionAvatarUrl} cachePolicy="disk" alt="" style={round} />;
}

import { Image } from '@/components/ui/image';

/** The app's raven on orange, as a picture for places that take an address. */
export const LOGO_IMAGE = require('../../../../assets/images/logo_orange.png');

interface Props {
  size: number;
  /** Corner radius; a full circle unless given. */
  radius?: number;
}

/** The app's logo; the app's name stands beside it, so screen readers pass it by. */
export function Logo({ size, radius = size / 2 }: Props) {
  return (
    <Image
      source={LOGO_IMAGE}
      style={{ width: size, height: size, borderRadius: radius }}
      contentFit="cover"
      alt=""
    />
  );
}

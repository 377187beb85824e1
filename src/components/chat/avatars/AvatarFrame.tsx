import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/components/ui/theme';
import { ChristmasHat } from './ChristmasHat';
import { isChristmasSeason } from './season';

export interface AvatarLook {
  size?: number;
  showGlow?: boolean;
  /** Left out, the season decides. */
  showChristmasHat?: boolean;
}

interface AvatarFrameProps extends AvatarLook {
  glowColor: string;
  hatSide: 'left' | 'right';
  children: ReactNode;
}

export function AvatarFrame({
  size = 32,
  showGlow = false,
  showChristmasHat = isChristmasSeason(),
  glowColor,
  hatSide,
  children,
}: AvatarFrameProps) {
  const glow = showGlow && { boxShadow: `0 0 8px ${withAlpha(glowColor, 0x99)}` };
  return (
    <View style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }, glow]}>
      {children}
      {showChristmasHat ? <ChristmasHat size={size} side={hatSide} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });

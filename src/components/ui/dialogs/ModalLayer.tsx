import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { useReduceMotion } from '@/components/ui/motion';
import { GestureRoot, WholeWindow } from '@/components/ui/screen';
import { ToastLayer } from '@/components/ui/toast';
import { useLayer } from './strayTaps';

interface ModalLayerProps {
  visible: boolean;
  /** The back key, or Escape in a browser. */
  onRequestClose: () => void;
  animation?: 'fade' | 'slide' | 'none';
  /** What a screen reader calls the layer when it opens. */
  label?: string;
  children: ReactNode;
}

/** A clear layer over the whole screen that keeps focus inside; everything that opens above a screen stands on it. */
export function ModalLayer({
  visible,
  onRequestClose,
  animation = 'fade',
  label,
  children,
}: ModalLayerProps) {
  const still = useReduceMotion();
  useLayer(visible);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      animationType={still && animation === 'slide' ? 'fade' : animation}
      onRequestClose={onRequestClose}
      aria-label={label}
    >
      <GestureRoot style={StyleSheet.absoluteFill}>
        <WholeWindow>
          {children}
          {visible ? <ToastLayer /> : null}
        </WholeWindow>
      </GestureRoot>
    </Modal>
  );
}

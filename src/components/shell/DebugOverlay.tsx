import { useState } from 'react';
import { useDebugStore } from '@/store/shell/debug';
import { DebugButton } from './debug/DebugButton';
import { DebugConsole } from './debug/DebugConsole';

/** The debug log over every screen, while debug mode is on. */
export function DebugOverlay() {
  const isEnabled = useDebugStore((state) => state.isEnabled);
  return isEnabled ? <OpenOverlay /> : null;
}

function OpenOverlay() {
  const [isOpen, setOpen] = useState(false);
  const [position, setPosition] = useState(DebugButton.startPosition);
  return isOpen ? (
    <DebugConsole onClose={() => setOpen(false)} />
  ) : (
    <DebugButton position={position} onMove={setPosition} onPress={() => setOpen(true)} />
  );
}

import { useState } from 'react';
import { DebugButton } from './DebugButton';
import { DebugConsole } from './DebugConsole';

/** A button that can be moved about, and the log behind it. */
export function DebugTools() {
  const [isOpen, setOpen] = useState(false);
  const [position, setPosition] = useState(DebugButton.startPosition);
  return isOpen ? (
    <DebugConsole onClose={() => setOpen(false)} />
  ) : (
    <DebugButton position={position} onMove={setPosition} onPress={() => setOpen(true)} />
  );
}

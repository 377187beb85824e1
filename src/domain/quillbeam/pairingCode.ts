const KIND = 'quillbeam-pair';

/** What the desktop shows as a QR code, to be linked with the account of whoever scans it. */
export const pairingCode = (sessionId: string): string => JSON.stringify({ type: KIND, sessionId });

/** The session that a scanned text names, or null when it is no such code. */
export function readPairingCode(text: string): string | null {
  try {
    const { type, sessionId } = JSON.parse(text) ?? {};
    return type === KIND && typeof sessionId === 'string' && sessionId !== '' ? sessionId : null;
  } catch {
    return null;
  }
}

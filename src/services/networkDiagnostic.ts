import { getIpAddress, isAirplaneModeOn } from '@/platform/networkDetails';
import { getNetworkState } from '@/platform/networkEvents';
import type { AddDebugLog } from '@/store/shell/debug';
import { getApiUrl, runProbeDiagnostic } from './http/apiLines';

/** Writes the phone's connection and a probe of every way to the service into the debug log. */
export async function runNetworkDiagnostic(addLog: AddDebugLog): Promise<void> {
  await logConnection(addLog);
  const activeUrl = getApiUrl();
  addLog('ApiUrl', `Active endpoint: ${activeUrl}`, { activeUrl });
  try {
    await runProbeDiagnostic();
  } catch (error) {
    addLog('ApiUrl', 'Probe diagnostic failed', { error: textOf(error) });
  }
}

async function logConnection(addLog: AddDebugLog) {
  try {
    const [state, ipAddress, airplaneMode] = await Promise.all([
      getNetworkState(),
      getIpAddress().catch(() => 'unknown'),
      isAirplaneModeOn().catch(() => undefined),
    ]);
    const { type, isConnected, isInternetReachable } = state;
    addLog('Network', `Type: ${type}, IP: ${ipAddress}`, {
      type,
      isConnected,
      isInternetReachable,
      ipAddress,
      ...(airplaneMode !== undefined && { airplaneMode }),
    });
  } catch (error) {
    addLog('Network', 'Failed to get network info', { error: textOf(error) });
  }
}

const textOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

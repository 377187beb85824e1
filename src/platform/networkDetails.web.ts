/** A browser does not know its address; asking a stranger's web page for it is not worth the answer. */
export const getIpAddress = async (): Promise<string> => 'unknown';

export async function isAirplaneModeOn(): Promise<boolean> {
  throw new Error('A browser does not know of airplane mode');
}

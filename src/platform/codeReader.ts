/** The phone's own camera reads codes. */
export async function prepareCodeReader(): Promise<void> {}

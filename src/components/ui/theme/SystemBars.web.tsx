/** A browser writes nothing over its pages. */
export const SystemBars = () => null;

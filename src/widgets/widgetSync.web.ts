/** A browser has no home screen. */
export function initWidgetSync(): void {}

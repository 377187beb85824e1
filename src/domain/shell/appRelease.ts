export interface UpdateInfo {
  hasUpdate: boolean;
  latestVersion: string;
  latestBuildNumber?: unknown;
  downloadUrl?: string;
  /** The user can't put this one off. */
  forceUpdate: boolean;
}

/** What the public release manifest means for an app of the given version. */
export function readRelease(manifest: unknown, appVersion: string): UpdateInfo {
  const { version, buildNumber, downloadUrl, forceUpdate } = androidRelease(manifest);
  if (typeof version !== 'string' || compareSemver(version, appVersion) <= 0) {
    return { hasUpdate: false, latestVersion: appVersion, forceUpdate: false };
  }
  return {
    hasUpdate: true,
    latestVersion: version,
    latestBuildNumber: buildNumber,
    downloadUrl: typeof downloadUrl === 'string' ? downloadUrl : undefined,
    forceUpdate: forceUpdate === true,
  };
}

/** 1 when version `a` is newer than `b`, -1 when it is older, 0 when they are the same; a missing part counts as 0. */
export function compareSemver(a: string, b: string): 1 | 0 | -1 {
  const [left, right] = [numbersOf(a), numbersOf(b)];
  for (let index = 0; index < Math.max(left.length, right.length); index++) {
    const difference = (left[index] ?? 0) - (right[index] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return 0;
}

const numbersOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

function androidRelease(manifest: unknown): Record<string, unknown> {
  const release = (manifest as { android?: unknown } | null)?.android;
  return release && typeof release === 'object' ? (release as Record<string, unknown>) : {};
}

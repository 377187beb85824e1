import { config } from './config';
import { deviceZoneOrUtc } from './deviceLocale';

/** Headers that tell the service which app is asking; sent with every request. */
export function clientInfoHeaders(): Record<string, string> {
  return {
    'x-app-platform': 'android',
    'x-app-version': config.appVersion,
    'x-app-build': String(config.buildNumber),
    'x-app-timezone': deviceZoneOrUtc(),
  };
}

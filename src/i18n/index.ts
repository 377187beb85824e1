export {
  getPreferredLanguage,
  mapDeviceLanguage,
  resolveChineseVariant,
  resolveDeviceLocale,
} from './deviceLocale';
export { ensureLocaleLoaded, i18n, i18n as default, onLocaleFailure, switchLocale } from './i18n';
export { dynamicKey, type ListKey, type MessageKey, type PluralKey } from './keys';
export type { Translate } from './translator';

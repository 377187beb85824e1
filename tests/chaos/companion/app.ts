// What a device of the chaos test calls to change the texts about its user, without the screens.

export { saveProfileField } from '@/sync/companion/customProfile';
export * from '../app';

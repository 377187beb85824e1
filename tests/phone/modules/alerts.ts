import type { Device } from '../device';

interface Asked {
  title: string;
  message: string;
  cancelable: boolean;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
}

const KEYS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** The system's own alerts. A new one dismisses the last; what comes in the background is never shown. */
export const alerts = (device: Device) => ({
  DialogManagerAndroid: {
    getConstants: () => ({ ...KEYS, buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
    showAlert(asked: Asked, _fail: unknown, tell: (action: string, button?: number) => void) {
      if (!device.isActive) return;
      device.alert?.answer();
      const buttons = new Map<string | undefined, number>();
      for (const [name, key] of Object.entries(KEYS)) buttons.set(asked[name as keyof typeof KEYS], key);
      buttons.delete(undefined);
      device.alert = {
        title: asked.title,
        message: asked.message,
        buttons: [...buttons.keys()] as string[],
        answer(button) {
          device.alert = null;
          if (button) tell('buttonClicked', buttons.get(button));
          else tell('dismissed');
        },
      };
    },
  },
});

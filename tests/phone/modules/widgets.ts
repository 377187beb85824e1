import type { Device, PlacedWidget } from '../device';

/** The widgets on the home screen, and Android's care for work without screens. */
export const widgets = (device: Device) => ({
  AndroidWidget: {
    getWidgetInfo: async (name: string) =>
      device.widgets.filter(({ widgetName }) => widgetName === name).map(({ drawn, ...info }) => info),
    drawWidgetById(drawn: PlacedWidget['drawn'], _name: string, id: number) {
      const widget = device.widgets.find(({ widgetId }) => widgetId === id);
      if (widget) widget.drawn = drawn;
    },
  },
  HeadlessJsTaskSupport: {
    notifyTaskFinished: (id: number) => void device.tasks.delete(id),
    notifyTaskRetry: async () => false,
  },
});

import 'expo-router/entry';
import { registerWidgetTaskHandler } from 'react-native-android-widget/src/api/register-widget-task-handler';

// Android may start the app only for a tap on a widget, without any screen.
registerWidgetTaskHandler(async (event) =>
  (await import('./widgets/widgetTaskHandler')).widgetTaskHandler(event),
);

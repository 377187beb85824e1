import './browser/incomingAddress.web';
import './browser/arrowKeys.web';
import './browser/spaceKey.web';
import './browser/strayClicks.web';
import './browser/keptFocus.web';
import 'expo-router/entry';

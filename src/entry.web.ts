import './incomingAddress.web';
import './arrowKeys.web';
import './spaceKey.web';
import './strayClicks.web';
import 'expo-router/entry';

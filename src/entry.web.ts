import './incomingAddress.web';
import './arrowKeys.web';
import './spaceKey.web';
import 'expo-router/entry';

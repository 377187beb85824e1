import './incomingAddress.web';
import './arrowKeys.web';
import './spaceKey.web';
import './dragEnd.web';
import 'expo-router/entry';

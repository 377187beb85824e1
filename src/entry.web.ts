import './incomingAddress.web';
import './spaceKey.web';
import 'expo-router/entry';

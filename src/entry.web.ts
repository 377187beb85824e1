import './incomingAddress.web';
import 'expo-router/entry';

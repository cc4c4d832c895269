import 'expo';
import { enableFreeze } from 'react-native-screens';

// a screen that nobody sees isn't drawn anew
enableFreeze();

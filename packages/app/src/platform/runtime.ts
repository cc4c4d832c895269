import 'expo';
import { enableFreeze } from 'react-native-screens';

// hidden screens aren't rendered again
enableFreeze();

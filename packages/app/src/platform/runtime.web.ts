// the part of `import 'expo'` that browsers need
require('expo/src/Expo.fx');

export {};

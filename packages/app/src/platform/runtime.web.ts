// what Expo does at the start; the rest of it is for phones
require('expo/src/Expo.fx');

export {};

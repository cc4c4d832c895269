import * as SplashScreen from 'expo-splash-screen';

SplashScreen.setOptions({ fade: true, duration: 300 });

/** Fades the splash screen out; does nothing once it has gone. */
export const hideSplashScreen = () => SplashScreen.hide();

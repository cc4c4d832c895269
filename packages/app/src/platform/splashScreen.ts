import * as SplashScreen from 'expo-splash-screen';

// it stays until the app has something to show
void SplashScreen.preventAutoHideAsync();
SplashScreen.setOptions({ fade: true, duration: 300 });

/** Fades the splash screen out; does nothing once it has gone. */
export const hideSplashScreen = () => SplashScreen.hide();

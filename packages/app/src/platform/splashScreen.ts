import * as SplashScreen from 'expo-splash-screen';

// keeps the splash screen until the app has something to show
void SplashScreen.preventAutoHideAsync();
SplashScreen.setOptions({ fade: true, duration: 300 });

/** Fades the splash screen out. Later calls do nothing. */
export const hideSplashScreen = () => SplashScreen.hide();

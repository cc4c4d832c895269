import { AccessibilityInfo, AppState, Dimensions, type View } from 'react-native';

/** Whether the customer can see the view, and no screen reader is on: it would lose its place when the slides move. */
export async function isInView(view: View): Promise<boolean> {
  if (AppState.currentState !== 'active' || (await AccessibilityInfo.isScreenReaderEnabled())) return false;
  return new Promise((resolve) => {
    view.measureInWindow((_x, y, _width, height) =>
      resolve(y + height > 0 && y < Dimensions.get('window').height),
    );
  });
}

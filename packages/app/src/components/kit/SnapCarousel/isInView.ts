import { AccessibilityInfo, AppState, Dimensions, type View } from 'react-native';

/** Whether the customer may be looking at it, and no screen reader is reading it out. */
export async function isInView(view: View): Promise<boolean> {
  if (AppState.currentState !== 'active' || (await AccessibilityInfo.isScreenReaderEnabled())) return false;
  return new Promise((resolve) => {
    view.measureInWindow((_x, y, _width, height) =>
      resolve(y + height > 0 && y < Dimensions.get('window').height),
    );
  });
}

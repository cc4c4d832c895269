import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { BackButton } from '~/components/kit/BackButton/BackButton';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { isSecondClick } from '~/components/kit/Touchable/isSecondClick';
import { TutorialButton } from '~/components/kit/TutorialButton/TutorialButton';
import { useIsCramped } from '~/hooks/useIsCramped';
import { useNavigator } from '~/navigation/useNavigator';
import { translate } from '~/i18n/translate';
import { alignedHeader } from '~/theme/alignedHeader';
import type { Color, ColorPair } from '~/theme/colors';
import { useColorScheme } from '~/theme/colorScheme';
import type { Theme } from '~/theme/theme';
import { useTheme } from '~/theme/ThemeContext';
import type { RouteName } from '~/navigation/routeNames';
import type { RouteStack } from './routes';

type HeaderTheme = Theme & {
  /** The colours of a header with a picture instead of a title. */
  headerPair: ColorPair | null;
  isCramped: boolean;
  /** Whether the longest titles don't fit beside the back button. */
  isNarrow: boolean;
};

export function useHeaderTheme(): HeaderTheme {
  const theme = useTheme();
  const { composeClientColors } = useColorScheme();
  const isCramped = useIsCramped();
  const isNarrow = useIsCramped(340);
  return useMemo(
    () => ({ ...theme, headerPair: composeClientColors(theme.components.header), isCramped, isNarrow }),
    [theme, composeClientColors, isCramped, isNarrow],
  );
}

function Explanation({ route, color }: { route: RouteName; color: Color }) {
  const { navigate } = useNavigator();
  return <TutorialButton tintColor={color} onPress={() => navigate(route)} />;
}

/** Closes a screen that has slid up from below. */
function DownButton({ color }: { color: Color }) {
  const { back } = useNavigator();
  return (
    <IconButton
      iconName="chevron-down"
      iconSize="2xl"
      iconColor={color}
      accessibilityLabel="component.button.close"
      ml={2}
      testID="backButton"
      series="back"
      onPress={(event) => isSecondClick(event) || back()}
    />
  );
}

function leftButton({ noHeaderLeft, showAsModal }: RouteStack, color: Color) {
  if (noHeaderLeft) return null;
  return showAsModal ? <DownButton color={color} /> : <BackButton tintColor={color} />;
}

function titleSize({ showAsModal }: RouteStack, { isNarrow, isCramped }: HeaderTheme) {
  if (isCramped || (isNarrow && showAsModal)) return 'sm';
  return isNarrow || showAsModal ? 'md' : 'lg';
}

const pairOf = ({ headerTitle, colorStyle }: RouteStack, { colors, headerPair }: HeaderTheme) =>
  (headerTitle && headerPair) || (colorStyle && colors.client[colorStyle]);

/** The header of a route, both in the main stack and in a tab. */
export function headerOptions(stack: RouteStack, theme: HeaderTheme) {
  const { title, headerTitle: HeaderTitle, showHeader = false, headerRight, showAsModal } = stack;
  const pair = pairOf(stack, theme);
  const color = pair?.color ?? theme.colors.gray[800];
  return {
    headerShown: showHeader,
    headerStyle: { backgroundColor: pair?.backgroundColor ?? theme.colors.white },
    headerTintColor: color,
    headerTitleStyle: {
      ...theme.fontWeights['600'],
      fontSize: theme.fontSizes[titleSize(stack, theme)],
      color,
    },
    // without a title, an iPhone would show the route's name
    title: title ? translate(title) : '',
    // no empty heading for screen readers above a screen that has its own title
    ...(HeaderTitle ? { headerTitle: () => <HeaderTitle /> } : !title?.trim() && { headerTitle: () => null }),
    // without the back button's text there is more room for the title
    headerBackButtonDisplayMode: theme.isCramped || showAsModal ? 'minimal' : 'default',
    headerLeft: () => leftButton(stack, color),
    headerRight: () => headerRight && <Explanation route={headerRight} color={color} />,
  } satisfies NativeStackNavigationOptions;
}

export const stackOptions = (stack: RouteStack, theme: HeaderTheme): NativeStackNavigationOptions => ({
  ...headerOptions(stack, theme),
  ...alignedHeader,
  contentStyle: { backgroundColor: theme.colors.backgroundDefault },
  headerBackVisible: false,
  // the customer can swipe down a modal screen that has a header
  gestureEnabled: Boolean(stack.showAsModal && stack.showHeader),
  ...(stack.showAsModal && { gestureDirection: 'vertical' }),
  // iOS would show its own kind of modal above the app's messages and sheets, and hide them
  animation: stack.showAsModal ? 'slide_from_bottom' : 'slide_from_right',
});

export const tabOptions = (stack: RouteStack, theme: HeaderTheme): BottomTabNavigationOptions => ({
  ...headerOptions({ ...stack, noHeaderLeft: true }, theme),
  ...alignedHeader,
  sceneStyle: { backgroundColor: theme.colors.backgroundDefault },
});

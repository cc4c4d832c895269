import type { NavigationContainerRef, ParamListBase } from '~/navigation/library';

type Container = NavigationContainerRef<ParamListBase>;

/** The first screen opens inside this route, once it is known which. */
const outermost = 'main_stack';

const hasScreens = (container: Container) => (container.getCurrentRoute()?.name ?? outermost) !== outermost;

/** Runs the action as soon as there are screens: whatever is opened before them is lost. */
export function whenScreensOpen(container: Container, action: () => void) {
  if (hasScreens(container)) return action();
  const stop = container.addListener('state', () => {
    if (!hasScreens(container)) return;
    stop();
    action();
  });
}

import type { NavigationContainerRef, ParamListBase } from '~/navigation/library';

type Container = NavigationContainerRef<ParamListBase>;

/** The route around all screens. The first screen opens in it once the configuration has arrived. */
const outermost = 'main_stack';

const hasScreens = (container: Container) => (container.getCurrentRoute()?.name ?? outermost) !== outermost;

/** Runs the action as soon as there are screens. Navigation before then would be lost. */
export function whenScreensOpen(container: Container, action: () => void) {
  if (hasScreens(container)) return action();
  const stop = container.addListener('state', () => {
    if (!hasScreens(container)) return;
    stop();
    action();
  });
}

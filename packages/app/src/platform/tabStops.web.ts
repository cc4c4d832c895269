const focusable = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

/** The elements inside this one at which the tab key stops. */
export const tabStopsIn = (element: HTMLElement) =>
  [...element.querySelectorAll<HTMLElement>(focusable)].filter(
    (stop) => stop.offsetParent && !stop.matches(':disabled'),
  );

/** Loads code, and tries again every second after a failure. Returns the function that cancels this. */
export function loadCode<Module>(load: () => Promise<Module>, onLoad: (module: Module) => void): () => void {
  let isGivenUp = false;
  let retry: ReturnType<typeof setTimeout>;
  const ask = () =>
    load().then(
      (module) => isGivenUp || onLoad(module),
      (error) => {
        console.warn(error);
        if (!isGivenUp) retry = setTimeout(ask, 1000);
      },
    );
  void ask();
  return () => {
    isGivenUp = true;
    clearTimeout(retry);
  };
}

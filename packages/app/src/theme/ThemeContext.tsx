import { createContext, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { themeOf, type Theme } from './theme';

/** The build's own colours until the retailer's are loaded. */
export const ThemeContext = createContext<Theme>(themeOf());

export const useTheme = () => useContext(ThemeContext);

/** Makes a hook that returns what `build` creates from the theme. `build` runs once for each theme. */
export function makeThemed<Result>(build: (theme: Theme) => Result) {
  const made = new WeakMap<Theme, Result>();
  return function useThemed() {
    const theme = useTheme();
    if (!made.has(theme)) made.set(theme, build(theme));
    return made.get(theme) as Result;
  };
}

/**
 * Makes a hook for styles with colours of the theme. Styles without them belong in a plain `StyleSheet.create` with the
 * constants of `tokens`, which runs only once.
 */
export const makeStyles = <Styles extends StyleSheet.NamedStyles<Styles>>(
  build: (theme: Theme) => Styles & StyleSheet.NamedStyles<Styles>,
) => makeThemed((theme) => StyleSheet.create<Styles>(build(theme)));

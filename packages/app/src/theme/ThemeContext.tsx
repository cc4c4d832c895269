import { createContext, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { themeOf, type Theme } from './theme';

/** Holds the build's own colours until the retailer's arrive. */
export const ThemeContext = createContext<Theme>(themeOf());

export const useTheme = () => useContext(ThemeContext);

/** A hook that gives what `build` makes of the theme, made once for each theme. */
export function makeThemed<Result>(build: (theme: Theme) => Result) {
  const made = new WeakMap<Theme, Result>();
  return function useThemed() {
    const theme = useTheme();
    if (!made.has(theme)) made.set(theme, build(theme));
    return made.get(theme) as Result;
  };
}

/**
 * Styles that take colours from the theme. What needs none belongs in a plain `StyleSheet.create`
 * with the constants of `tokens`: it is made once for all retailers.
 */
export const makeStyles = <Styles extends StyleSheet.NamedStyles<Styles>>(
  build: (theme: Theme) => Styles & StyleSheet.NamedStyles<Styles>,
) => makeThemed((theme) => StyleSheet.create<Styles>(build(theme)));

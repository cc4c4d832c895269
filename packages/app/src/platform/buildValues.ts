/*
 * Reads the build's tags from Expo's configuration once, at loading; without tags the object is
 * empty.
 */
import Constants from 'expo-constants';

export type BuildValues = Partial<Record<string, string>>;

const values: BuildValues = Constants.expoConfig?.extra?.tags ?? {};

export const buildValues = (): BuildValues => values;

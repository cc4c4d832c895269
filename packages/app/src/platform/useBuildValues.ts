import { buildValues, type BuildValues } from './buildValues';

/** For what is drawn: a web server draws for many retailers at once, and there each page brings its own. */
export const useBuildValues = (): BuildValues => buildValues();

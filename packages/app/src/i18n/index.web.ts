export { pt } from './pt';

export { container } from './container';
export { InjectionProvider, useInjection } from './InjectionProvider';
export { Service, type FoundAddress, type PlaceSuggestion } from './types';

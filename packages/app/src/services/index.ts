export { container } from './container';
export { UnknownPostalCodeError } from './location/errors';
export { InjectionProvider, useInjection } from './InjectionProvider';
export { Service, type FoundAddress, type PlaceSuggestion } from './types';

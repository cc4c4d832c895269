// Pulls in the municipality table: what the first page needs is imported from its own module instead.
export { translate } from '../i18n/translate';
export { copyToClipboard } from './clipboard';
export { ifFalse, ifTrue, isJSONString } from './conditions';
export { currentLanguage, dateHelper, localeDate } from './dates';
export { debounceTime } from './debounceTime';
export { AppEvents, Emitter } from './emitter';
export { normalizeHost } from './hosts';
export { getIdIbge } from './ibge';
export { imageDimension, shimmerWebImage } from './images';
export { masks } from './masks';
export { metrics } from './metrics';
export { platformSwitch } from './platformSwitch';
export { readTag } from './readTag';
export { parseRouteName } from './routeNames';
export { normalizeUsername, slugify } from './text';
export { Validate } from './validate';

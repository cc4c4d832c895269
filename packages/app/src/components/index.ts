export { Container } from './Container/Container';
export { ProviderWrapper } from './ProviderWrapper/ProviderWrapper';
export { Text } from './Text/Text';
export { Visibility } from './Visibility/Visibility';

import { readTag } from '~/platform/readTag';

/** Where builds without an address of their own ask: the sample gateway, unless the build says otherwise. */
const defaultGateway = process.env.EXPO_PUBLIC_GATEWAY_URL || 'http://localhost:4000/graphql';

export const endpoint = readTag('API_URL') || defaultGateway;

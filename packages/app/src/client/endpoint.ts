import { readTag } from '~/platform/readTag';

/** The gateway of builds whose account file names none. */
const defaultGateway = process.env.EXPO_PUBLIC_GATEWAY_URL || 'http://localhost:4000/graphql';

export const endpoint = readTag('API_URL') || defaultGateway;

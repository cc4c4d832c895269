import { uuid } from 'expo-modules-core';

/** A random UUID of version 4 from the platform's cryptographic source. */
export const randomUuid = (): string => uuid.v4();

import { client } from '~/client/client';
import { blockQueries } from './blocks';

const ignore = () => {}; // each block tells of its own failure

/** Asks for all that the home shows of the store again. */
export const refreshBlocks = () => client.refetchQueries({ include: blockQueries }).catch(ignore);

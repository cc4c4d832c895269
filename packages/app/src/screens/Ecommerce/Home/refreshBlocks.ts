import { client } from '~/client/client';
import { blockQueries } from './blocks';

const ignore = () => {}; // each block handles its own error

/** Loads all blocks of the home again. */
export const refreshBlocks = () => client.refetchQueries({ include: blockQueries }).catch(ignore);

import type { Model } from './models';

/** A department of this id stands for a page of products that a slug names. */
export const pageDepartment = '77777';
export const productPages: Record<string, (model: Model) => boolean> = {
  'ofertas-da-semana': ({ now }) => now !== undefined,
  'preco-do-clube': ({ club }) => club !== undefined,
  'leve-mais': ({ tiers }) => tiers !== undefined,
  'toda-a-loja': () => true,
};

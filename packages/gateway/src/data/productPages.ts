import type { Model } from './models';

/** Not a real department: in a product search this id means that the slug names one of the pages below. */
export const pageDepartment = '77777';
export const productPages: Record<string, (model: Model) => boolean> = {
  'ofertas-da-semana': ({ now }) => now !== undefined,
  'preco-do-clube': ({ club }) => club !== undefined,
  'leve-mais': ({ tiers }) => tiers !== undefined,
  'toda-a-loja': () => true,
};

/*
 * Gives a consumer the shopping lists of the start. `listsOf` passes `sampleLists` to the
 * account's `recordOf`, which supplies the record for that consumer. The consumer "maria" gets
 * filled lists, and others get two empty arrays, so code that reads the record finds both kinds of
 * list either way.
 */
import { randomUUID } from 'node:crypto';
import type { Account } from './account';
import type { Consumer } from './consumer';
import { modelNamed } from './data/models';

/** A list of the shop's products. */
export interface StoreList {
  id: string;
  name: string;
  items: { modelId: string; checked: boolean }[];
  createdAt: string;
  updatedAt: string;
}

/** A list of whatever the customer wrote down. */
export interface ClubList {
  id: string;
  name: string;
  items: { name: string; checked: boolean }[];
}

const monthly = [
  'Arroz branco',
  'Feijão-carioca',
  'Café torrado Serra Clara',
  'Leite integral',
  'Banana-prata',
  'Tomate italiano',
  'Ovos caipiras',
  'Pão francês',
  'Queijo minas frescal',
  'Alface-crespa',
  'Iogurte natural',
  'Açúcar refinado',
  'Espaguete',
  'Molho de tomate',
  'Azeite extravirgem',
  'Óleo de soja',
  'Manteiga com sal',
  'Peito de frango',
  'Maçã gala',
  'Cebola',
  'Sabão em pó',
  'Detergente neutro',
  'Papel higiênico',
  'Creme dental menta',
  'Ração para gatos',
];

function sampleLists({ now, retailer }: Account, { id }: Consumer): { store: StoreList[]; club: ClubList[] } {
  if (id !== 'maria') return { store: [], club: [] };
  const at = now().toISOString();
  // Checks every fifth product: indexes 4, 9, 14, 19 and 24 of the 25 in `monthly`, and none of
  // the two in "Churrasco". Both timestamps share one reading of the account's clock.
  const list = (name: string, products: string[]): StoreList => ({
    id: randomUUID(),
    name,
    items: products.map((product, index) => ({ modelId: modelNamed(product).id, checked: index % 5 === 4 })),
    createdAt: at,
    updatedAt: at,
  });
  // A retailer without a shop has no store lists, but the club list is there regardless.
  return {
    store: retailer.shop
      ? [list('Compras do mês', monthly), list('Churrasco', ['Picanha', 'Cerveja lager'])]
      : [],
    club: [
      {
        id: randomUUID(),
        name: 'Feira de sábado',
        items: ['BANANA', 'TOMATE', 'COUVE', 'PÃO DE QUEIJO'].map((name, index) => ({
          name,
          checked: index === 1,
        })),
      },
    ],
  };
}

export const listsOf = (account: Account, consumer: Consumer) => account.recordOf(consumer, sampleLists);

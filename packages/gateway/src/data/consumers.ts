import type { Account } from '../account';
import type { Consumer } from '../consumer';
import { streets, type Street } from './streets';
import { termsVersions } from './terms';

/**
 * Sample customers of every retailer. Each logs in with CPF, CNPJ or e-mail:
 *
 * | name | CPF or CNPJ | e-mail | password | |
 * | --- | --- | --- | --- | --- |
 * | Maria Oliveira | 529.982.247-25 | maria@exemplo.com.br | feira123 | buys every week |
 * | João Pereira | 111.444.777-35 | joao@exemplo.com.br | feira123 | new here; accepted only last year's terms |
 * | Bruno Lima | 284.719.360-03 | bruno@exemplo.com.br | feira123 | never told his date of birth |
 * | Ana Souza | 390.533.447-05 | ana@exemplo.com.br | none yet | signed up at the counter |
 * | Davi Rocha | 637.105.482-17 | davi@exemplo.com.br | none yet | the same, without a phone |
 * | Elza Martins | 918.264.037-87 | | none yet | the same, without e-mail or phone |
 * | Célia Nunes | 402.915.768-85 | celia@exemplo.com.br | feira123 | left a cart behind weeks ago |
 * | Padaria Ipê Ltda | 11.222.333/0001-81 | compras@padariaipe.com.br | feira123 | a company with an order in every status; its store at Pomarim delivers by regions |
 */
export function sampleConsumers({ retailer, sites }: Account): Consumer[] {
  const nearby = streets.filter(({ city }) => sites.some((site) => site.city.id === city.id));
  const address = (street: Street, number: string, index = 0): Consumer['addresses'][number] => ({
    id: `sample-address-${number}`,
    postalCode: street.postalCode,
    street: street.name,
    neighborhood: street.neighborhood,
    number,
    complement: index ? 'Sala 12' : null,
    type: index ? 'WORK' : 'HOME',
    city: street.city,
    // the second address hasn't been placed on the map yet
    coordinates: index ? null : street.coordinates,
    main: index === 0,
  });
  const person = (
    consumer: Pick<Consumer, 'id' | 'name' | 'email' | 'documentNo'> & Partial<Consumer>,
  ): Consumer => ({
    birthDate: '1988-04-12',
    gender: 'F',
    personType: 'NATURAL',
    phone: '19991550101',
    landline: null,
    stateRegistration: null,
    lastAcceptedTermsVersion: retailer.club ? termsVersions.club : null,
    lastEcommerceAcceptedTermsVersion: retailer.shop ? termsVersions.shop : null,
    addresses: [],
    password: 'feira123',
    deletionRequested: false,
    pushTokens: new Set(),
    messages: [],
    ...consumer,
  });
  return [
    person({
      id: 'maria',
      name: 'Maria Oliveira',
      email: 'maria@exemplo.com.br',
      documentNo: '52998224725',
      addresses: ['248', '1020'].map((number, index) =>
        address(nearby[index % nearby.length], number, index),
      ),
    }),
    person({
      id: 'joao',
      name: 'João Pereira',
      email: 'joao@exemplo.com.br',
      documentNo: '11144477735',
      gender: 'M',
      phone: '19991550202',
      lastAcceptedTermsVersion: '2025.1',
      lastEcommerceAcceptedTermsVersion: '2025.1',
    }),
    person({
      id: 'bruno',
      name: 'Bruno Lima',
      email: 'bruno@exemplo.com.br',
      documentNo: '28471936003',
      birthDate: null,
      gender: 'M',
      phone: '19991550505',
    }),
    person({
      id: 'ana',
      name: 'Ana Souza',
      email: 'ana@exemplo.com.br',
      documentNo: '39053344705',
      phone: '19991550303',
      password: null,
    }),
    person({
      id: 'davi',
      name: 'Davi Rocha',
      email: 'davi@exemplo.com.br',
      documentNo: '63710548217',
      gender: 'M',
      phone: null,
      password: null,
    }),
    person({
      id: 'elza',
      name: 'Elza Martins',
      email: null,
      documentNo: '91826403787',
      phone: null,
      password: null,
    }),
    person({
      id: 'celia',
      name: 'Célia Nunes',
      email: 'celia@exemplo.com.br',
      documentNo: '40291576885',
      phone: '19991550606',
    }),
    person({
      id: 'padaria-ipe',
      name: 'Padaria Ipê Ltda',
      email: 'compras@padariaipe.com.br',
      documentNo: '11222333000181',
      personType: 'LEGAL',
      gender: 'U',
      birthDate: null,
      landline: '1932550404',
      stateRegistration: '110042490114',
      addresses: [address(nearby.find(({ name }) => name === 'Rua dos Ipês') ?? nearby[0], '35')],
    }),
  ];
}

/*
 * Builds the list of shop buildings for a retailer from compact rows. A row holds what differs
 * from store to store, and sitesOf completes it with a number, default settings, the retailer's
 * name and one of its flags. The cities are shared objects that the rows refer to. chainOf takes
 * such a finished list and brings it to a wanted length, either by cutting it or by placing
 * invented stores near the existing ones.
 */
import type { Retailer } from './retailers';

/**
 * Stores in the same city refer to one object, so changing it through one store would change it
 * for the others.
 */
export interface City {
  /** The official code of the municipality. */
  id: string;
  name: string;
  /**
   * Both id and federativeUnit hold the two-letter abbreviation, such as 'SP'.
   */
  state: { id: string; name: string; federativeUnit: string };
}

/**
 * Takes the abbreviation before the state's full name. All four parameters are strings, so swapped
 * arguments would still compile.
 */
const city = (id: string, name: string, federativeUnit: string, state: string): City => ({
  id,
  name,
  state: { id: federativeUnit, name: state, federativeUnit },
});

/**
 * There is no type annotation here, so the compiler knows the exact keys: c.campinas is checked,
 * and a misspelled city fails to compile.
 */
export const cities = {
  campinas: city('3509502', 'Campinas', 'SP', 'São Paulo'),
  valinhos: city('3556206', 'Valinhos', 'SP', 'São Paulo'),
  vinhedo: city('3556701', 'Vinhedo', 'SP', 'São Paulo'),
  saoPaulo: city('3550308', 'São Paulo', 'SP', 'São Paulo'),
  pocos: city('3151800', 'Poços de Caldas', 'MG', 'Minas Gerais'),
  pousoAlegre: city('3152501', 'Pouso Alegre', 'MG', 'Minas Gerais'),
  uberlandia: city('3170206', 'Uberlândia', 'MG', 'Minas Gerais'),
  curitiba: city('4106902', 'Curitiba', 'PR', 'Paraná'),
  saoJose: city('4125506', 'São José dos Pinhais', 'PR', 'Paraná'),
  joinville: city('4209102', 'Joinville', 'SC', 'Santa Catarina'),
  florianopolis: city('4205407', 'Florianópolis', 'SC', 'Santa Catarina'),
  goiania: city('5208707', 'Goiânia', 'GO', 'Goiás'),
  anapolis: city('5201108', 'Anápolis', 'GO', 'Goiás'),
  brasilia: city('5300108', 'Brasília', 'DF', 'Distrito Federal'),
  salvador: city('2927408', 'Salvador', 'BA', 'Bahia'),
  feira: city('2910800', 'Feira de Santana', 'BA', 'Bahia'),
  aracaju: city('2800308', 'Aracaju', 'SE', 'Sergipe'),
  recife: city('2611606', 'Recife', 'PE', 'Pernambuco'),
};

/**
 * In degrees. South and west are negative, as in all the samples.
 */
export interface Place {
  lat: number;
  lng: number;
}

/** A shop building. */
export interface Site {
  /**
   * Counts from 1 in the order of the rows, so a row inserted in the middle renumbers the stores
   * after it.
   */
  number: number;
  name: string;
  street: string;
  /**
   * Text, because it can be empty for a building without a number, as with '{marca} Ipês'.
   */
  houseNumber: string;
  neighborhood: string;
  /**
   * Eight digits without the hyphen. As text it keeps a leading zero, as in '01209001'.
   */
  postalCode: string;
  city: City;
  /**
   * Null for a store whose position isn't known, such as '{marca} Ponte Nova'. chainOf doesn't use
   * such a store as a centre.
   */
  coordinates: Place | null;
  /** Delivers up to this distance in kilometres; 0 for no delivery. */
  delivery: number;
  /**
   * True unless a row says otherwise, as '{marca} Vale Verde' does.
   */
  pickUp: boolean;
  /**
   * Rows that don't mention it get 'zip_code'.
   */
  logistic: 'geo' | 'region' | 'zip_code';
  /** The smallest value of an order, for delivery and for pick-up. */
  smallestOrder: { DELIVERY: number; PICK_UP: number };
  /** The charge for picking and packing, in percent of the items' value. */
  serviceCharge: number;
  /** Whether the app's customers can order here. The store is listed in any case. */
  sellsOnline: boolean;
  /** Belongs only to the club, even if the retailer has an online shop. */
  isClubOnly: boolean;
  /** Whether customers can choose it as their club unit. */
  isOffered: boolean;
  /**
   * The id of one of the retailer's flags. Without a value in the row, the flags are dealt out in
   * turn by position; for a retailer without flags it stays undefined.
   */
  flag?: string;
}

/**
 * The position gives each value its meaning, and most are strings, so two swapped ones would still
 * compile. Coordinates must be given, if only as null, because `more` comes after them. What
 * stands in `more` is spread last in sitesOf and replaces the defaults: { delivery: 4 } changes
 * the distance from 0 and leaves pick-up switched on.
 */
type Row = [
  name: string,
  street: string,
  houseNumber: string,
  neighborhood: string,
  postalCode: string,
  city: City,
  coordinates: [lat: number, lng: number] | null,
  more?: Partial<Site>,
];

/**
 * Has to stand above the tables, which read it while the module loads.
 */
const c = cities;
// prettier-ignore
const tables: Record<string, Row[]> = {
  pomarim: [
    ['{marca} Palmeiras', 'Rua das Acácias', '900', 'Jardim das Palmeiras', '13101205', c.campinas, [-22.8902, -47.0281], { delivery: 4, logistic: 'geo', serviceCharge: 2 }],
    ['{marca} Estação', 'Avenida da Estação', '1420', 'Centro', '13010161', c.campinas, [-22.9071, -47.0665], { delivery: 3.5, smallestOrder: { DELIVERY: 80, PICK_UP: 0 } }],
    ['{marca} Lago', 'Rua do Lago', '75', 'Parque das Águas', '13076415', c.campinas, [-22.8752, -47.0533], { delivery: 3 }],
    ['{marca} Serra', 'Avenida Serra Clara', '3100', 'Alto da Serra', '13104072', c.campinas, [-22.8614, -46.9951], { delivery: 2.5, sellsOnline: false }],
    ['{marca} Ipês', 'Rua dos Ipês', '', 'Vila Ipê', '13270211', c.valinhos, [-22.9716, -46.9969], { delivery: 5, logistic: 'region' }],
    ['{marca} Ponte Nova', 'Rua da Ponte', '18', 'Ponte Nova', '13280055', c.vinhedo, null],
    ['{marca} Mantiqueira', 'Rua Assis Figueiredo', '1180', 'Centro', '37701704', c.pocos, [-21.7879, -46.5652], { delivery: 4 }],
    ['{marca} Vale Verde', 'Avenida Vicente Simões', '640', 'Nova Pouso Alegre', '37553465', c.pousoAlegre, [-22.2336, -45.9341], { delivery: 4, pickUp: false }],
    ['Empório {marca}', 'Rua Maria Monteiro', '830', 'Cambuí', '13025151', c.campinas, [-22.8961, -47.0502], { isClubOnly: true }],
    ['{marca} Atacado', 'Estrada da Colheita', '', 'Parque Industrial', '13069380', c.campinas, [-22.9312, -47.1184], { isClubOnly: true, isOffered: false }],
  ],
  azulao: [
    ['Azulão Batel', 'Avenida do Batel', '1868', 'Batel', '80420090', c.curitiba, [-25.4434, -49.2902], { delivery: 4 }],
    ['Azulão Juvevê', 'Rua Augusto Stresser', '1200', 'Juvevê', '80030340', c.curitiba, [-25.4162, -49.2566], { delivery: 3.5 }],
    ['Azulão Portão', 'Avenida República Argentina', '2900', 'Portão', '80610260', c.curitiba, [-25.4732, -49.2931], { delivery: 3.5 }],
    ['Azulão São José', 'Rua XV de Novembro', '1950', 'Centro', '83005000', c.saoJose, [-25.5349, -49.2056], { delivery: 4 }],
    ['Azulão América', 'Rua Blumenau', '850', 'América', '89204250', c.joinville, [-26.2946, -48.8489], { delivery: 5 }],
    ['Azulão Trindade', 'Rua Lauro Linhares', '1520', 'Trindade', '88036002', c.florianopolis, [-27.5878, -48.5239], { delivery: 3.5 }],
  ],
  girassol: [
    ['Girassol Bueno', 'Avenida T-4', '1100', 'Setor Bueno', '74230035', c.goiania, [-16.7019, -49.2723]],
    ['Girassol Marista', 'Rua 146', '420', 'Setor Marista', '74170100', c.goiania, [-16.6958, -49.2594]],
    ['Girassol Jundiaí', 'Avenida São Francisco', '760', 'Jundiaí', '75110810', c.anapolis, [-16.3259, -48.9431]],
    ['Girassol Asa Norte', 'CLN 208 Bloco B', '14', 'Asa Norte', '70853520', c.brasilia, [-15.7716, -47.8794]],
    ['Girassol Águas Claras', 'Avenida das Araucárias', '1325', 'Águas Claras', '71936250', c.brasilia, [-15.8399, -48.0258]],
    ['Girassol Santa Mônica', 'Avenida Segismundo Pereira', '1680', 'Santa Mônica', '38408170', c.uberlandia, [-18.9201, -48.2438]],
  ],
  tresbandeiras: [
    ['Hiper Bandeira Iguatemi', 'Avenida Tancredo Neves', '2227', 'Caminho das Árvores', '41820021', c.salvador, [-12.9799, -38.4567], { flag: 'hiper' }],
    ['Hiper Bandeira Boa Viagem', 'Avenida Conselheiro Aguiar', '2850', 'Boa Viagem', '51020020', c.recife, [-8.1189, -34.8973], { flag: 'hiper' }],
    ['Hiper Bandeira Jardins', 'Avenida Ministro Geraldo Barreto Sobral', '215', 'Jardins', '49026010', c.aracaju, [-10.9453, -37.0597], { flag: 'hiper' }],
    ['Bandeira do Bairro Graça', 'Rua da Graça', '231', 'Graça', '40150055', c.salvador, [-12.9978, -38.5221], { flag: 'bairro' }],
    ['Bandeira do Bairro Pituba', 'Avenida Manoel Dias da Silva', '1482', 'Pituba', '41830000', c.salvador, [-13.0056, -38.4562], { flag: 'bairro' }],
    ['Bandeira do Bairro Casa Forte', 'Praça de Casa Forte', '306', 'Casa Forte', '52061420', c.recife, [-8.0338, -34.9186], { flag: 'bairro' }],
    ['Bandeira Atacado Feira', 'Avenida Presidente Dutra', '3100', 'Capuchinhos', '44076052', c.feira, [-12.2503, -38.9524], { flag: 'atacado' }],
    ['Bandeira Atacado Siqueira Campos', 'Rua Bahia', '1105', 'Siqueira Campos', '49075000', c.aracaju, [-10.9186, -37.0716], { flag: 'atacado' }],
    ['Bandeira Atacado Imbiribeira', 'Avenida Mascarenhas de Morais', '3620', 'Imbiribeira', '51150004', c.recife, [-8.1123, -34.9137], { flag: 'atacado' }],
  ],
  fechado: [['Mercado Aurora', 'Rua Aurora', '512', 'República', '01209001', c.saoPaulo, [-23.5393, -46.6411]]],
};

/** The retailer's stores. Retailers without a table above get the first sample's, divided among their flags. */
export const sitesOf = ({ id, name: brand, flags }: Retailer): Site[] =>
  (tables[id] ?? tables.pomarim).map(
    ([name, street, houseNumber, neighborhood, postalCode, in_, at, more], index) => ({
      number: index + 1,
      name: name.replace('{marca}', brand),
      street,
      houseNumber,
      neighborhood,
      postalCode,
      city: in_,
      coordinates: at && { lat: at[0], lng: at[1] },
      delivery: 0,
      pickUp: true,
      logistic: 'zip_code',
      smallestOrder: { DELIVERY: 50, PICK_UP: 20 },
      serviceCharge: 0,
      sellsOnline: true,
      isClubOnly: false,
      isOffered: true,
      flag: flags[index % flags.length]?.id,
      ...more,
    }),
  );

/** Returns `count` stores. Those beyond the samples are made up, in circles around the sample ones. */
export function chainOf(sites: readonly Site[], count: number): Site[] {
  // The filter doesn't narrow the type, hence the ! on the coordinates below. At least one site
  // must have coordinates if further stores are wanted; otherwise index % 0 is NaN, `near` is
  // undefined and reading its city throws.
  const placed = sites.filter(({ coordinates }) => coordinates);
  // From 10 sites, a count of 12 gives two further stores. A count of 4 gives none, and the slice
  // at the end does the shortening.
  const further = Array.from({ length: Math.max(0, count - sites.length) }, (_, index): Site => {
    // Takes the centres in turn. The first sample has ten stores, nine of them with coordinates,
    // so indexes 0 and 9 both use its first store. The new store copies whatever isn't replaced
    // below, including street, city, delivery distance and flag.
    const near = placed[index % placed.length];
    // Continues the numbering: after 10 sites, index 0 becomes number 11. This stays unique only
    // if the given sites are numbered from 1 without gaps.
    const number = sites.length + index + 1;
    // In degrees, growing with the index so that stores sharing a centre move apart: 0.02 at index
    // 0 and 0.12 at index 40. The index also serves as the angle in radians, so index 0 lies
    // straight east of its centre, at the same latitude and 0.02 further in longitude.
    const distance = 0.02 + index / 400;
    return {
      ...near,
      number,
      name: `${near.city.name} ${number}`,
      houseNumber: String(number),
      coordinates: {
        lat: near.coordinates!.lat + distance * Math.sin(index),
        lng: near.coordinates!.lng + distance * Math.cos(index),
      },
    };
  });
  // The given sites come first and are kept as the same objects, in a new array.
  return [...sites, ...further].slice(0, count);
}

/*
 * Lists streets with their postal codes and positions, expanding compact rows into named fields
 * once, when the module loads. The cities come from the stores' data, so a street and a store in
 * the same city share one object. The sample codes pick out entries of this list, apart from the
 * unknown one, which has no row.
 */
import { cities, type City, type Place } from './stores';

/** A street for the postal-code, place-search and geocoding services that the gateway imitates. */
export interface Street {
  /**
   * Eight digits without a hyphen, whereas the sample codes below are written with one, so the two
   * forms can't be compared directly.
   */
  postalCode: string;
  name: string;
  neighborhood: string;
  city: City;
  /**
   * Never null, unlike a store's. Rua da Ponte has a position here although the store in that
   * street has none.
   */
  coordinates: Place;
}

/**
 * Latitude comes before longitude. Both are plain numbers, so a swapped pair would still compile.
 */
type Row = [postalCode: string, name: string, neighborhood: string, city: City, lat: number, lng: number];

/** Postal codes to try out, by how many sample stores deliver there. */
export const samplePostalCodes = {
  pomarim: { oneStore: '13101-200', severalStores: '13024-200', noStore: '13084-012' },
  azulao: { oneStore: '80035-050', severalStores: '80240-220', noStore: '82015-000' },
  unknown: '99999-999',
};

/**
 * Must be set before the rows, which read it as the module loads.
 */
const c = cities;
// prettier-ignore
const rows: Row[] = [
  ['13101200', 'Rua das Acácias', 'Jardim das Palmeiras', c.campinas, -22.8930, -47.0225],
  ['13101210', 'Rua dos Jatobás', 'Jardim das Palmeiras', c.campinas, -22.8921, -47.0202],
  ['13024200', 'Rua Coronel Quirino', 'Cambuí', c.campinas, -22.8892, -47.0451],
  ['13025150', 'Rua Maria Monteiro', 'Cambuí', c.campinas, -22.8955, -47.0489],
  ['13010161', 'Avenida da Estação', 'Centro', c.campinas, -22.9071, -47.0665],
  ['13076415', 'Rua do Lago', 'Parque das Águas', c.campinas, -22.8752, -47.0533],
  ['13104075', 'Rua das Aroeiras', 'Alto da Serra', c.campinas, -22.8593, -46.9902],
  ['13084012', 'Avenida Santa Isabel', 'Barão Geraldo', c.campinas, -22.8222, -47.0829],
  ['13270211', 'Rua dos Ipês', 'Vila Ipê', c.valinhos, -22.9716, -46.9969],
  ['13271130', 'Avenida dos Esportes', 'Jardim São Francisco', c.valinhos, -22.9668, -47.0021],
  ['13280055', 'Rua da Ponte', 'Ponte Nova', c.vinhedo, -23.0301, -46.9756],
  ['37701704', 'Rua Assis Figueiredo', 'Centro', c.pocos, -21.7879, -46.5652],
  ['37701002', 'Rua Rio de Janeiro', 'Centro', c.pocos, -21.7861, -46.5688],
  ['37553465', 'Avenida Vicente Simões', 'Nova Pouso Alegre', c.pousoAlegre, -22.2336, -45.9341],
  ['01001000', 'Praça da Sé', 'Sé', c.saoPaulo, -23.5503, -46.6339],
  ['01310100', 'Avenida Paulista', 'Bela Vista', c.saoPaulo, -23.5614, -46.6559],
  ['80420090', 'Avenida do Batel', 'Batel', c.curitiba, -25.4434, -49.2902],
  ['80240220', 'Avenida Iguaçu', 'Água Verde', c.curitiba, -25.4561, -49.2849],
  ['80035050', 'Rua São Sebastião', 'Ahú', c.curitiba, -25.4003, -49.2531],
  ['82015000', 'Avenida Manoel Ribas', 'Santa Felicidade', c.curitiba, -25.4021, -49.3289],
  ['83005000', 'Rua XV de Novembro', 'Centro', c.saoJose, -25.5349, -49.2056],
  ['89204250', 'Rua Blumenau', 'América', c.joinville, -26.2946, -48.8489],
  ['88036002', 'Rua Lauro Linhares', 'Trindade', c.florianopolis, -27.5878, -48.5239],
  ['74230035', 'Avenida T-4', 'Setor Bueno', c.goiania, -16.7019, -49.2723],
  ['75110810', 'Avenida São Francisco', 'Jundiaí', c.anapolis, -16.3259, -48.9431],
  ['70853520', 'CLN 208', 'Asa Norte', c.brasilia, -15.7716, -47.8794],
  ['38408170', 'Avenida Segismundo Pereira', 'Santa Mônica', c.uberlandia, -18.9201, -48.2438],
  ['41820021', 'Avenida Tancredo Neves', 'Caminho das Árvores', c.salvador, -12.9799, -38.4567],
  ['40150055', 'Rua da Graça', 'Graça', c.salvador, -12.9978, -38.5221],
  ['51020020', 'Avenida Conselheiro Aguiar', 'Boa Viagem', c.recife, -8.1189, -34.8973],
  ['49075000', 'Rua Bahia', 'Siqueira Campos', c.aracaju, -10.9186, -37.0716],
  ['44076052', 'Avenida Presidente Dutra', 'Capuchinhos', c.feira, -12.2503, -38.9524],
];

/**
 * The positions decide whether the sample codes keep their meaning. '13101-200' lies about 0.65 km
 * from the Palmeiras store, which delivers up to 4 km, and about 4.8 km from Estação, which stops
 * at 3.5 km. After moving a street or a store, or changing a delivery distance, check those codes
 * again.
 */
export const streets: Street[] = rows.map(([postalCode, name, neighborhood, city, lat, lng]) => ({
  postalCode,
  name,
  neighborhood,
  city,
  coordinates: { lat, lng },
}));

/*
 * Looks up a postal code at a web service and renames the answer's fields to those of
 * `FoundAddress`. The code is reduced to its digits for the request, so "01310-100" and "01310100"
 * ask for the same path.
 */
import { translate } from '~/i18n/translate';
import { masks } from '~/utils/masks';
import { readTag } from '~/platform/readTag';
import type { FoundAddress } from '../types';
import { PostalCodeError, UnknownPostalCodeError } from './errors';
import { getJson } from './getJson';

type Answer = Partial<Record<'cep' | 'logradouro' | 'bairro' | 'localidade' | 'uf' | 'ibge', string>>;

export class ViaCepPostalCodeService {
  async getAddress(postalCode: string): Promise<FoundAddress> {
    try {
      const service = readTag('POSTAL_CODE_URL') || 'https://viacep.com.br';
      return toAddress((await getJson(`${service}/ws/${masks.onlyNumbers(postalCode)}/json/`)) as Answer);
    } catch (error) {
      // `toAddress` throws inside the `try`, so its `UnknownPostalCodeError` must pass unchanged
      // for callers to tell it from a failed request.
      throw error instanceof PostalCodeError ? error : new PostalCodeError(translate('errors.unexpected'));
    }
  }
}

function toAddress({
  ibge = '',
  cep,
  logradouro = '',
  bairro = '',
  localidade = '',
  uf = '',
}: Answer): FoundAddress {
  // for an unknown postal code the answer only contains "erro"
  if (!cep) throw new UnknownPostalCodeError(translate('errors.unexpected'));
  // The municipality code serves as both ids; the reverse lookup reads it from `id`.
  return {
    id: ibge,
    postalCode: cep,
    street: logradouro,
    neighborhood: bairro,
    city: { id: ibge, name: localidade, state: { name: uf, federativeUnit: uf } },
    number: '',
    complement: '',
    coordinates: null,
    main: false,
    type: 'HOME',
  };
}

import { streetAt } from './search';

/**
 * Imitates the public postal-code service. For an unknown code that answers with a successful HTTP status and "erro".
 */
export function lookUpPostalCode(digits: string) {
  const street = streetAt(digits);
  if (!street) return { erro: true };
  return {
    cep: street.postalCode.replace(/(\d{5})(\d{3})/, '$1-$2'),
    logradouro: street.name,
    complemento: '',
    bairro: street.neighborhood,
    localidade: street.city.name,
    uf: street.city.state.federativeUnit,
    estado: street.city.state.name,
    ibge: street.city.id,
  };
}

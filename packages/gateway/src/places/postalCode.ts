import { streetAt } from './search';

/** Answers in the form of the public postal-code lookup, which calls an unknown code an error in an HTTP success. */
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

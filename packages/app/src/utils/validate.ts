const localPart = /(?:[^<>()[\]\\.,;:@"\s]+(?:\.[^<>()[\]\\.,;:@"\s]+)*|".+")/;
const domain = /(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[A-Za-z\d-]+\.)+[A-Za-z]{2,})/;

export const emailRegex = new RegExp(`^${localPart.source}@${domain.source}$`);

/**
 * The check digit that follows `digits`, by modulo 11. The last digit has the weight 2; to the left the weights go up
 * to `highestWeight` and then start again at 2.
 */
function checkDigit(digits: string, highestWeight: number): number {
  const sum = [...digits].reverse().reduce((total, digit, place) => {
    const weight = 2 + (place % (highestWeight - 1));
    return total + Number(digit) * weight;
  }, 0);
  const rest = sum % 11;
  return rest < 2 ? 0 : 11 - rest;
}

function hasCheckDigits(text: string, length: number, highestWeight: number): boolean {
  const digits = text.replace(/\D/g, '');
  // a document of one repeated digit has valid check digits, but doesn't exist
  if (digits.length !== length || /^(\d)\1+$/.test(digits)) return false;
  return [length - 2, length - 1].every(
    (place) => checkDigit(digits.slice(0, place), highestWeight) === Number(digits[place]),
  );
}

const cpf = (text: string) => hasCheckDigits(text, 11, 11);
const cnpj = (text: string) => hasCheckDigits(text, 14, 9);
const cpfOrCnpj = (text: string) => cpf(text) || cnpj(text);

export const Validate = {
  cpf,
  cnpj,
  cpfOrCnpj,
  /** Customers can log in with an e-mail address, a CPF or a CNPJ. */
  username: (text: string) => emailRegex.test(text) || cpfOrCnpj(text),
  email: (text: string) => text.match(emailRegex),
  cep: (text: string) => text.length === 9,
};

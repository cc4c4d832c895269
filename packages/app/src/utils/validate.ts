const localPart = /(?:[^<>()[\]\\.,;:@"\s]+(?:\.[^<>()[\]\\.,;:@"\s]+)*|".+")/;
const domain = /(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[A-Za-z\d-]+\.)+[A-Za-z]{2,})/;

export const emailRegex = new RegExp(`^${localPart.source}@${domain.source}$`);

/** The modulo-11 check digit of the digits before it; the weights fall to 2 at the last digit. */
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
  // a digit repeated all through passes the sums but is never given to anyone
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
  /** By any of the three customers log in. */
  username: (text: string) => emailRegex.test(text) || cpfOrCnpj(text),
  email: (text: string) => text.match(emailRegex),
  cep: (text: string) => text.length === 9,
};

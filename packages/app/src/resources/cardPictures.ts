/** For each brand, the colour of its card and of the stripe along the lower edge. */
const colors = {
  visa: ['#1a2a78', '#f2a900'],
  mastercard: ['#2b2b33', '#e8502a'],
  diners: ['#1f6fa8', '#c9d8e4'],
  elo: ['#1d1d1f', '#ffcb05'],
  amex: ['#2671b8', '#9cc7ec'],
  hipercard: ['#a51c24', '#f4b9b0'],
  discover: ['#4d5156', '#f07c1f'],
} as const;

export type CardBrand = keyof typeof colors;

export const isCardBrand = (name: string): name is CardBrand => Object.hasOwn(colors, name);

/**
 * A small picture of a card in the brand's colours. The app shows it, and the sample gateway sends it with saved cards.
 */
export function cardPicture(brand: CardBrand): string {
  const [ground, edge] = colors[brand];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="38" height="26" viewBox="0 0 38 26">
    <rect width="38" height="26" rx="5" fill="${ground}"/>
    <path d="M0 20h38v1a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5z" fill="${edge}"/>
    <rect x="5" y="6" width="8" height="6" rx="1.5" fill="#e9d9a6"/>
  </svg>`;
}

/*
 * Chooses the introductory slides by whether a retailer has a shop, a club or both. The slides are
 * shared constants placed in a new array on each call, so a caller may reorder the list but must
 * not change a slide in place.
 */
import type { Retailer } from './retailers';

interface Slide {
  title: string;
  text: string;
  picture: string;
}

const basket: Slide = {
  title: 'A feira vai até você',
  text: 'Escolha frutas, verduras e tudo da despensa. A gente separa com cuidado e entrega no horário que você marcar.',
  picture: 'tutorial-cesta',
};
const pickUp: Slide = {
  title: 'Ou passe e retire',
  text: 'Prefere buscar? Compre pelo aplicativo, escolha a loja e a hora, e encontre tudo pronto na chegada.',
  picture: 'tutorial-retirada',
};
const club: Slide = {
  title: 'Ofertas só para você',
  text: 'No clube, cada compra rende descontos, pontos e dinheiro de volta. Basta informar o CPF no caixa.',
  picture: 'tutorial-clube',
};
const savings: Slide = {
  title: 'Veja quanto economizou',
  text: 'Cupons, sorteios e encartes ficam reunidos aqui, com o total que você poupou em cada compra.',
  picture: 'tutorial-economia',
};
const start: Slide = {
  title: 'Por onde começamos?',
  text: 'Você pode mudar de ideia quando quiser: está tudo no menu.',
  picture: 'tutorial-inicio',
};
const store: Slide = {
  title: 'Falta só a sua loja',
  text: 'Escolha onde você faz compras. Dá para trocar de loja quando quiser.',
  picture: 'tutorial-inicio',
};

/** The slides of the first start. The last one asks whether to start with the shop or the club, if there are both. */
export function tutorialOf({ shop, club: hasClub }: Retailer): Slide[] {
  // Has to come first: the next condition is also true for a retailer with both, and would leave
  // out the club.
  if (shop && hasClub) return [basket, pickUp, club, start];
  if (shop) return [basket, pickUp, store];
  // Reached by any retailer without a shop, since hasClub isn't checked again.
  return [club, savings, store];
}

/*
 * Composes the terms of the club and of the shop as HTML strings in Portuguese. Both are built by
 * one helper from sections that have a heading and paragraphs, with the retailer's name filled in.
 * The name is the only input, so the same retailer gets the same text on each call.
 */
import type { Retailer } from './retailers';

/**
 * Title and texts are inserted as they are, so they must already be valid HTML. The join with an
 * empty string matters: an array placed directly in a template string would show commas between
 * the paragraphs.
 */
const paragraphs = (title: string, texts: string[]) =>
  `<h2>${title}</h2>${texts.map((text) => `<p>${text}</p>`).join('')}`;

/**
 * Nothing ties these to the texts below. A changed text keeps its old version until the value here
 * is changed by hand.
 */
export const termsVersions = { club: '2026.2', shop: '2026.1' };

/**
 * A single section, so the helper's result is returned directly, while the shop's terms have to
 * join several.
 */
export const clubTerms = ({ name }: Retailer) =>
  paragraphs(`Regulamento do Clube ${name}`, [
    `O Clube ${name} é gratuito e aberto a maiores de 18 anos com CPF ativo. Ao participar, você recebe ofertas, pontos e cashback nas compras em que informar o CPF.`,
    'As ofertas valem enquanto houver estoque, dentro dos limites por CPF indicados em cada uma. Ofertas que pedem ativação só são aplicadas depois de ativadas no aplicativo.',
    'Os pontos valem por um ano a partir da compra. O saldo de cashback pode ser usado como desconto na compra seguinte.',
    `Usamos seus dados de compra para calcular benefícios e sugerir ofertas, conforme a Lei Geral de Proteção de Dados. Você pode pedir a exclusão da sua conta a qualquer momento em "Meus dados".`,
  ]);

/** Longer than a phone's screen, so that the customer has to scroll. The club's terms fit on one. */
export const shopTerms = ({ name }: Retailer) =>
  [
    paragraphs(`Termos de compra do ${name}`, [
      `Estes termos valem para as compras feitas no aplicativo do ${name}, com entrega ou retirada na loja. Leia com atenção antes de aceitar.`,
    ]),
    paragraphs('Preços e ofertas', [
      'Os preços e as promoções do aplicativo são da loja escolhida e podem ser diferentes dos de outras lojas.',
      'As ofertas valem enquanto houver estoque ou até a data indicada. Vale o preço do momento em que você fecha o pedido.',
    ]),
    paragraphs('Separação e trocas', [
      'Produtos vendidos por peso podem variar em até 10% na separação. Você paga o peso que recebe.',
      'Se um produto faltar, a loja segue a sua escolha: troca por um similar ou retira o item e devolve o valor.',
    ]),
    paragraphs('Entrega e retirada', [
      'Entregamos no endereço e no horário escolhidos. Se ninguém estiver em casa, o pedido volta para a loja e uma nova entrega pode ser cobrada.',
      'Para retirar, leve um documento com foto. O pedido fica guardado até o fim do dia seguinte.',
    ]),
    paragraphs('Pagamento', [
      'O cartão é cobrado depois da separação, pelo valor final. No Pix, a diferença é devolvida na mesma conta em até dois dias úteis.',
    ]),
    paragraphs('Devoluções', [
      'Você pode devolver a compra em até sete dias, com exceção de alimentos perecíveis em boas condições.',
      'Bebidas alcoólicas são vendidas somente a maiores de 18 anos. O entregador pode pedir um documento.',
    ]),
    paragraphs('Seus dados', [
      'Usamos seus dados para atender o pedido, emitir a nota fiscal e avisar sobre a entrega, conforme a Lei Geral de Proteção de Dados.',
    ]),
  ].join('');

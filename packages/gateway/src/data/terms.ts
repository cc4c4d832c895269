import type { Retailer } from './retailers';

const paragraphs = (title: string, texts: string[]) =>
  `<h2>${title}</h2>${texts.map((text) => `<p>${text}</p>`).join('')}`;

export const termsVersions = { club: '2026.2', shop: '2026.1' };

export const clubTerms = ({ name }: Retailer) =>
  paragraphs(`Regulamento do Clube ${name}`, [
    `O Clube ${name} é gratuito e aberto a maiores de 18 anos com CPF ativo. Ao participar, você recebe ofertas, pontos e cashback nas compras em que informar o CPF.`,
    'As ofertas valem enquanto houver estoque, dentro dos limites por CPF indicados em cada uma. Ofertas que pedem ativação só são aplicadas depois de ativadas no aplicativo.',
    'Os pontos valem por um ano a partir da compra. O saldo de cashback pode ser usado como desconto na compra seguinte.',
    `Usamos seus dados de compra para calcular benefícios e sugerir ofertas, conforme a Lei Geral de Proteção de Dados. Você pode pedir a exclusão da sua conta a qualquer momento em "Meu perfil".`,
  ]);

export const shopTerms = ({ name }: Retailer) =>
  paragraphs(`Termos de compra do ${name}`, [
    'Os preços e as promoções do aplicativo são da loja escolhida e podem ser diferentes dos de outras lojas.',
    'Produtos vendidos por peso podem variar em até 10% na separação. Você paga o peso que recebe.',
    'Se um produto faltar, a loja segue a sua escolha: troca por um similar ou retira o item e devolve o valor.',
    'Você pode devolver a compra em até sete dias, com exceção de alimentos perecíveis em boas condições. Bebidas alcoólicas são vendidas somente a maiores de 18 anos.',
  ]);

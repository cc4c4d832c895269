/** Web pages that banners, menus and receipts link to. */
export const samplePages: Record<string, { title: string; picture: string; paragraphs: string[] }> = {
  receitas: {
    title: 'Receitas da semana',
    picture: '🥗',
    paragraphs: [
      'Salada de grão-de-bico com manga: misture grão-de-bico cozido, manga em cubos, cebola-roxa e hortelã. Tempere com limão e azeite.',
      'Escondidinho de batata-doce: amasse a batata-doce com manteiga, cubra o frango desfiado e leve ao forno até dourar.',
      'Bolo de banana de caneca: amasse uma banana com um ovo e três colheres de aveia. Dois minutos no micro-ondas.',
    ],
  },
  'clube-do-cafe': {
    title: 'Clube do café',
    picture: '☕',
    paragraphs: [
      'Todo mês, um café de um produtor diferente, torrado na semana da entrega.',
      'Escolha entre grãos e moído. Você pode pausar ou cancelar quando quiser.',
    ],
  },
  'carrinho-certo': {
    title: 'Carrinho certo',
    picture: '🛒',
    paragraphs: ['Monte a sua lista e veja em que loja a compra sai mais em conta.'],
  },
  'loja-parceira': {
    title: 'Loja parceira',
    picture: '🛍️',
    paragraphs: ['Utilidades e eletrônicos com entrega para todo o país.'],
  },
  'redes-sociais': {
    title: 'Nas redes sociais',
    picture: '📱',
    paragraphs: ['Siga a gente para ver as ofertas da semana e o que chega de novo na horta.'],
  },
  aplicativo: {
    title: 'Aplicativo',
    picture: '📲',
    paragraphs: ['Aqui ficaria a página do aplicativo na loja de aplicativos do seu celular.'],
  },
  encarte: {
    title: 'Encarte da semana',
    picture: '📰',
    paragraphs: ['O encarte completo está no aplicativo, em "Encartes".'],
  },
  'nota-fiscal': {
    title: 'Nota fiscal eletrônica',
    picture: '🧾',
    paragraphs: ['Esta compra não gastou papel: a nota fica guardada aqui.'],
  },
};

/**
 * The raffle's rules as plain text, one string for each line, with the heading first. The numbers
 * are typed into the strings, so a rule added in the middle means renumbering those after it. Rule
 * 2 speaks of a complete amount without saying how much, so the text holds whatever amount a
 * raffle uses; a purchase that doesn't reach it gives no number. Under rule 3 a number takes part
 * only in draws held after the purchase. Rule 6 quotes the title of the `contact_us` menu entry,
 * "Fale conosco", and has to change along with it.
 */
export const raffleRules = [
  'Regulamento do sorteio',
  '',
  '1. Participam os membros do clube com CPF ativo e mais de 18 anos.',
  '2. Cada valor completo em compras, informado o CPF no caixa, gera um número da sorte.',
  '3. Os números concorrem aos sorteios feitos depois da compra.',
  '4. Os ganhadores são conhecidos pela extração da Loteria Federal.',
  '5. O prêmio é entregue na loja em até 30 dias, sem custo.',
  '6. Dúvidas podem ser tiradas na loja ou em "Fale conosco", no aplicativo.',
];

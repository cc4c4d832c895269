/**
 * Portuguese texts for the club's home, offers, activatable offers and flyers, which
 * clubScreens.ts gathers under snake_case keys.
 */
export const clubHome = {
  title: 'Clube',
  social_media_error: 'Não foi possível abrir no momento, tente novamente mais tarde.',
  social_media: 'REDES SOCIAIS',
  your_store: 'Sua loja: {{store}}',
};

/**
 * titles is keyed by kind of offer, with none holding the unqualified heading, so a kind can be
 * used directly as the key.
 */
export const clubSales = {
  titles: {
    none: 'Ofertas',
    exclusive: 'Ofertas Especiais',
    club: 'Ofertas do Clube',
    general: 'Ofertas gerais',
  },
  gone: 'Esta oferta não está mais disponível.',
  results: '**{{value}}** Resultados encontrados',
};

export const clubOffersActivatable = {
  title: 'Ative as ofertas',
  activate_discount: 'Ativar desconto',
  activated_discount: 'Ativado',
  refused: 'Esta oferta não está mais disponível para ativação.',
};

export const flyers = {
  title: 'Encartes',
  empty_list: {
    title: 'Nenhum encarte digital adicionado',
    subtitle: 'No momento não temos encartes, mas aproveite para conferir as ofertas na loja.',
  },
};

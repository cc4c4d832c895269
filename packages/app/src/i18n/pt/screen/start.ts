/**
 * Words the Portuguese screens that stand in for the shop or come before it: downtime, tutorial,
 * lost connection and updates.
 */
export const unavailable = {
  title: 'Sistema temporariamente indisponível',
  subtitle: 'Voltamos em breve. Se precisar, fale com a gente.',
};

export const tutorial = {
  title: 'Tutorial',
  buy_online: 'Comprar online',
  physical_store_offers: 'Ver ofertas da loja física',
  finish_tutorial: 'Finalizar tutorial',
  back_button: 'Voltar',
};

/**
 * The subtitle promises a reload once the connection is back, so the screen that shows it has to
 * do that by itself.
 */
export const noConnection = {
  title: 'Você está sem uma conexão de internet',
  subtitle: 'Assim que a conexão for restabelecida, a tela será recarregada.',
  trying: 'Tentando reconectar',
};

export const update = {
  title: 'Atualização necessária',
  message: 'Há uma nova versão do aplicativo. Atualize para continuar usando todos os recursos.',
  button: 'Atualizar',
};

export const codePush = {
  title: 'Atualização',
};

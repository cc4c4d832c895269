/**
 * Portuguese texts for shopping lists: creating, renaming, filling and deleting them, the view of
 * one list, and the club's list. empty_list greets a user who has no list, while empty_list_item
 * describes a list without items. validation mixes refusals with confirmations such as
 * success_to_add, so the group cannot be treated as errors only. The minimum of 3 characters is
 * fixed in the text and has to follow the rule that checks it.
 */
export const shoppingLists = {
  title: 'Lista de compras',
  create_shopping_list_title: 'Crie sua lista',
  created_shopping_list: 'Lista criada com sucesso',
  edit_shopping_list_title: 'Edite sua lista',
  edited_shopping_list: 'Lista alterada com sucesso',
  list_name: 'Nome da lista:',
  add_to_cart: 'Adicionar ao carrinho',
  added_to_cart: 'Lista adicionada ao carrinho',
  rename: 'Renomear',
  delete: 'Excluir',
  delete_shopping_list_title: 'Você realmente gostaria de excluir a lista?',
  add_new_shopping_list: 'Criar uma nova lista',
  limit: '*Atingiu o limite máximo de listas criadas. Edite ou exclua a lista.',
  items: 'itens',
  all: 'Todos',
  add_to_list: 'Adicionar à lista',
  add_to_new_lists: 'Adicionar a outras listas',
  select_list: 'Selecione pelo menos uma lista',
  empty_list: {
    title: 'Bem-vindo à lista de compras',
    subtitle:
      'Crie sua lista de compras e quando desejar adicione a lista com itens ao carrinho. Edite itens da sua lista ou remova o que não pretenda mais ter salvo.',
  },
  empty_list_item: {
    title: 'Não há itens em sua lista',
    subtitle:
      'Adicione ou remova itens da sua lista a qualquer momento. Aproveite para adicionar a lista ao carrinho com um clique.',
  },
  validation: {
    name_required: 'Informe o nome da lista',
    min_characteres: 'Informe ao menos 3 caracteres',
    repeated_name: 'Já existe uma lista criada com este nome. Favor alterar.',
    success_to_add: 'Item adicionado à lista com sucesso',
    success_to_create: 'Lista de compras criada com sucesso',
    select_shopping_list: 'Selecione uma lista de compras',
  },
};

/**
 * add_item_success confirms that an item went into the cart; the message for an item added to a
 * list is validation.success_to_add in shoppingLists.
 */
export const shoppingListDetails = {
  title: 'Lista de compras',
  add_item_success: 'Item adicionado ao carrinho com sucesso',
  actions: {
    add_to_cart: 'Adicionar ao carrinho',
    delete: 'Excluir',
  },
};

/**
 * Items of this list are entered by typing a name, and unlike the other two objects it has no text
 * about the cart.
 */
export const clubShoppingListDetails = {
  title: 'Lista de compras',
  add_item_button: 'Adicionar item',
  new_item_placeholder: 'Nome do item...',
};

/**
 * Holds the texts for shopping lists, the items of one list and the club's version of that screen.
 * Two empty states are kept apart: empty_list is for a user with no lists, and empty_list_item for
 * a list without items. A list name must be filled in, have at least 3 characters and not repeat
 * an existing one; the 3 is written into the text, so it has to agree with the form's check.
 */
export const shoppingLists = {
  title: 'Shopping list',
  create_shopping_list_title: 'Create your list',
  created_shopping_list: 'List created successfully',
  edit_shopping_list_title: 'Edit your list',
  edited_shopping_list: 'List changed successfully',
  list_name: 'List name:',
  add_to_cart: 'Add to cart',
  added_to_cart: 'List added to cart',
  rename: 'Rename',
  delete: 'Delete',
  delete_shopping_list_title: 'Would you really like to delete the list?',
  add_new_shopping_list: 'Create a new list',
  limit: "*You've reached the maximum number of lists. Edit or delete a list.",
  items: 'items',
  all: 'All',
  add_to_list: 'Add to list',
  add_to_new_lists: 'Add to other lists',
  select_list: 'Select at least one list',
  empty_list: {
    title: 'Welcome to your shopping lists',
    subtitle:
      'Create your shopping list and add all of it to the cart whenever you like. Edit its items or remove what you no longer need.',
  },
  empty_list_item: {
    title: 'There are no items in your list',
    subtitle: 'Add or remove items at any time, then add the whole list to the cart with one tap.',
  },
  validation: {
    name_required: 'Enter the list name',
    min_characteres: 'Enter at least 3 characters',
    repeated_name: 'You already have a list with this name. Please choose another one.',
    success_to_add: 'Item added to the list successfully',
    success_to_create: 'Shopping list created successfully',
    select_shopping_list: 'Select a shopping list',
  },
};

/**
 * add_item_success speaks of the cart, unlike success_to_add in shoppingLists, which speaks of the
 * list.
 */
export const shoppingListDetails = {
  title: 'Shopping list',
  add_item_success: 'Item added to cart successfully',
  actions: {
    add_to_cart: 'Add to cart',
    delete: 'Delete',
  },
};

export const clubShoppingListDetails = {
  title: 'Shopping list',
  add_item_button: 'Add item',
  new_item_placeholder: 'Item name...',
};

/*
 * Checks the cases of orderPlace against the Portuguese texts, so a changed translation fails here
 * too.
 */
import { orderPlace } from './orderPlace';

const address = { street: 'Rua das Acácias', number: '248' };
const store = { name: 'Pomarim Ipês', address: { city: { name: 'Valinhos' } } };
const guest = { isLoggedIn: false, store };
const customer = { isLoggedIn: true, store };

// In the second row the store has no city, so the place is left out and the label ends after
// "Retirar em ". An address is shown to guests and customers alike, as rows three and four prove.
test.each([
  [{ ...guest, isDelivery: false, address }, 'store', 'Retirar em Pomarim Ipês - Valinhos'],
  [{ ...guest, isDelivery: false, store: { name: 'Pomarim Ipês' } }, 'store', 'Retirar em '],
  [{ ...customer, isDelivery: true, address }, 'location-dot', 'Entregar em Rua das Acácias, 248'],
  [{ ...guest, isDelivery: true, address }, 'location-dot', 'Entregar em Rua das Acácias, 248'],
  [{ ...customer, isDelivery: true }, 'location-dot', 'Escolha um endereço'],
  [{ ...guest, isDelivery: true }, 'user', 'Entre para escolher o endereço'],
])('%j reads as %s %s', (choice, icon, label) => {
  expect(orderPlace(choice)).toEqual({ icon, label });
});

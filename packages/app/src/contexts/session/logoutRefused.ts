/** Does nothing in the app: the customer stays logged in if the gateway refuses a logout. */
export const logoutRefused = () => {};

/** When the gateway refuses a logout, the customer of an app is logged in as before. */
export const logoutRefused = () => {};

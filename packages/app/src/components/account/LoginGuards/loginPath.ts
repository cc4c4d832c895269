/** After the login the customer comes back to the screen that sent them. */
export const loginPath = '/auth?redirecting=true';

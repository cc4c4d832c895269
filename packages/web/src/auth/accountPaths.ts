/** Where somebody goes on whose login name (`user`) is known already: paths below the store's. */
export const recoveryPage = (user: string) => `/conta/recuperar-senha?${new URLSearchParams({ user })}`;

export const registerPage = (user: string) =>
  `/conta/cadastro?${new URLSearchParams(user.includes('@') ? { email: user } : { user })}`;

/** Paths, below the store's own, of pages that begin with a login name (`user`) that the customer has typed before. */
export const recoveryPage = (user: string) => `/conta/recuperar-senha?${new URLSearchParams({ user })}`;

export const registerPage = (user: string) =>
  `/conta/cadastro?${new URLSearchParams(user.includes('@') ? { email: user } : { user })}`;

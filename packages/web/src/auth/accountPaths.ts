/** These pages take over the login name (`user`) that the customer has already typed. The paths are below the store's. */
export const recoveryPage = (user: string) => `/conta/recuperar-senha?${new URLSearchParams({ user })}`;

export const registerPage = (user: string) =>
  `/conta/cadastro?${new URLSearchParams(user.includes('@') ? { email: user } : { user })}`;

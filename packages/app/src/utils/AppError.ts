/** Leaves a flow with a message that the snackbar shows. */
export class AppError extends Error {}

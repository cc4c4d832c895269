/** How wide an amount such as "R$ 1.299,90" can be on its one line, at the phone's normal text size. */
export const amountWidth = (amount: string, fontSize: number, letterSpacing = 0) =>
  amount.length * (fontSize * 0.52 + letterSpacing);

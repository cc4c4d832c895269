/**
 * Turns pairs of points and money into vouchers with ids such as 'voucher-10', taken from the
 * money.
 */
export interface Voucher {
  id: string;
  points: number;
  money: number;
}

export const vouchers: Voucher[] = [
  [300, 3],
  [800, 10],
  [1500, 20],
  [3000, 45],
  [6000, 100],
  [12000, 220],
].map(([points, money]) => ({ id: `voucher-${money}`, points, money }));

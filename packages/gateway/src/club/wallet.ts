/*
 * Keeps the coupons in each customer's wallet and decides which of them can be used. A coupon's
 * state isn't stored as such: it follows from `activeAt`, `consumedAt` and `expiresAt` compared
 * with the current time. Coupons are made from short rows, with dates relative to the day on which
 * they are created. `recordOf` keeps one array for each customer, and the functions here change
 * its coupons in place.
 */
import type { Account } from '../account';
import { dayFrom, moment } from '../clock';
import type { Consumer } from '../consumer';

/** A coupon in a customer's wallet, for use in a shop. */
export interface WalletCoupon {
  id: string;
  title: string;
  code: string;
  value: number;
  /**
   * The least that must be paid in one purchase for the coupon to be used up.
   */
  minimumValue: number;
  startsAt: string;
  expiresAt: string;
  /**
   * When it was switched on, or null if it is off. A used coupon keeps this time.
   */
  activeAt: string | null;
  consumedAt: string | null;
  /** The products that count towards `minimumProducts`. Empty: any product counts. */
  products: string[];
  /**
   * Null if the coupon has no condition on products.
   */
  minimumProducts: number | null;
  /** The numbers of the units where the coupon is valid. Empty: all of them. */
  units: number[];
}

/**
 * `days` counts from the day of creation to the last valid day. A negative number makes a coupon
 * that has already expired.
 */
type Row = [
  code: string,
  title: string,
  value: number,
  minimumValue: number,
  days: number,
  products?: string[],
];

const carried: Row[] = [
  ['FEIRA15', 'Feira da semana', 15, 100, 12],
  [
    'CAFE5',
    'Café da manhã',
    5,
    30,
    20,
    ['Café torrado Serra Clara 500 g', 'Leite integral Serra Clara 1 litro'],
  ],
  ['CHURRAS20', 'Churrasco de domingo', 20, 150, 5],
  ['LIMPO10', 'Casa limpa', 10, 60, 30, ['Sabão em pó Casa Alva 1,6 kg', 'Amaciante Casa Alva 2 litros']],
  ['PRIMEIRA12', 'Primeira compra no clube', 12.5, 80, 45],
];

/** Codes that every customer can add to their wallet. */
const offered: Row[] = [
  ['VERAO25', 'Verão', 25, 180, 60],
  ['PADARIA6', 'Padaria', 6, 25, 15],
  ['PET18', 'Para o seu pet', 18, 120, 25],
];

/** Written in Brazil's time zone, so that the text begins with the right day. */
const inBrazil = (now: Date, days: number, time: string) => `${dayFrom(now, days)}T${time}-03:00`;

/**
 * A coupon with `days` 12 made on 10 June is valid until the end of 22 June in Brazil. If the row
 * names products, two of them are required.
 */
const couponOf = (now: Date, [code, title, value, minimumValue, days, products = []]: Row): WalletCoupon => ({
  id: code.toLowerCase(),
  title,
  code,
  value,
  minimumValue,
  startsAt: inBrazil(now, -10, '00:00:00'),
  expiresAt: inBrazil(now, days, '23:59:59'),
  activeAt: null,
  consumedAt: null,
  products,
  minimumProducts: products.length ? 2 : null,
  units: code === 'CHURRAS20' || code === 'VERAO25' ? [1, 2] : [],
});

function sampleWallet({ now }: Account, { id }: Consumer): WalletCoupon[] {
  if (id !== 'maria') return [];
  const today = now();
  const [active, ...others] = carried.map((row) => couponOf(today, row));
  const used = couponOf(today, ['NATAL30', 'Ceia de Natal', 30, 250, 2]);
  const expired = couponOf(today, ['PRIMAVERA8', 'Primavera', 8, 50, -20]);
  // The expired coupon ended 20 days ago, so the usual start 10 days ago would lie after its end.
  // It gets an earlier one.
  return [
    { ...active, activeAt: moment(today, -1, '09:12') },
    ...others,
    { ...used, activeAt: moment(today, -3, '10:00'), consumedAt: moment(today, -2, '17:44') },
    { ...expired, startsAt: inBrazil(today, -80, '00:00:00') },
  ];
}

export const walletOf = (account: Account, consumer: Consumer) => account.recordOf(consumer, sampleWallet);

/**
 * A used coupon never counts as expired, however old it is.
 */
export const isExpired = ({ expiresAt, consumedAt }: WalletCoupon, now: Date) =>
  !consumedAt && new Date(expiresAt) < now;

/**
 * Expiry doesn't clear `activeAt`, so it has to be checked here each time.
 */
export const isActive = (coupon: WalletCoupon, now: Date) =>
  Boolean(coupon.activeAt) && !coupon.consumedAt && !isExpired(coupon, now);

/**
 * Returns null both for an unknown code and for one already in the wallet, even if that coupon is
 * used or expired. Spaces around the code and small letters don't matter: " verao25 " finds
 * VERAO25.
 */
export function addToWallet(account: Account, consumer: Consumer, typed: string): WalletCoupon | null {
  const wallet = walletOf(account, consumer);
  const code = typed.trim().toUpperCase();
  const row = offered.find(([known]) => known === code);
  if (!row || wallet.some((coupon) => coupon.code === code)) return null;
  // Valid from today instead of ten days ago. It isn't active until the customer switches it on.
  const coupon = { ...couponOf(account.now(), row), startsAt: inBrazil(account.now(), 0, '00:00:00') };
  wallet.push(coupon);
  return coupon;
}

/** Only one coupon can be active: activating one deactivates the others. */
export function switchCoupon(account: Account, consumer: Consumer, id: string, active: boolean): boolean {
  const wallet = walletOf(account, consumer);
  const coupon = wallet.find((one) => one.id === id);
  // Refuses before anything changes, so a failed attempt leaves the active coupon on.
  if (!coupon || coupon.consumedAt || isExpired(coupon, account.now())) return false;
  // Used coupons are skipped to keep the time of their activation. The loop also clears the chosen
  // coupon, so its own time must be set afterwards.
  if (active) for (const other of wallet) if (!other.consumedAt) other.activeAt = null;
  coupon.activeAt = active ? account.now().toISOString() : null;
  return true;
}

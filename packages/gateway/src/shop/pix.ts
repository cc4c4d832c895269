/*
 * Makes the Pix payment code of an order and draws it as a QR code. The code is a chain of fields,
 * each with its id and length, closed by a checksum over everything before it. The picture is a
 * PNG file put together by hand from its chunks, with zlib only for the compression and the CRC.
 */
import { crc32, deflateSync } from 'node:zlib';
import { toQR } from 'toqr';
import type { Retailer } from '../data/retailers';
import { plain } from '~/utils/text';

/**
 * Two digits hold the length, so a value may have at most 99 characters. Field 54 with "25.90"
 * becomes "540525.90".
 */
const field = (id: string, value: string) => `${id}${String(value.length).padStart(2, '0')}${value}`;

/** CRC-16, with which each payment code ends. */
function checksum(text: string): string {
  let sum = 0xffff;
  for (const byte of Buffer.from(text)) {
    sum ^= byte << 8;
    // Tests the top bit before the shift moves it out. The mask keeps the sum at 16 bits, since
    // JavaScript shifts in 32.
    for (let bit = 0; bit < 8; bit++) sum = (sum & 0x8000 ? (sum << 1) ^ 0x1021 : sum << 1) & 0xffff;
  }
  return sum.toString(16).toUpperCase().padStart(4, '0');
}

/** A payment code that banking apps can read. Its key belongs to nobody. */
export function pixCode({ name, domain }: Retailer, orderId: string, amount: number): string {
  // The last entry is the checksum's own id and length, without its value. Field 26 and field 62
  // contain fields themselves.
  const code = [
    field('00', '01'),
    field('26', field('00', 'br.gov.bcb.pix') + field('01', `pix@${domain}`)),
    field('52', '0000'),
    field('53', '986'),
    field('54', amount.toFixed(2)),
    field('58', 'BR'),
    field('59', plain(name).toUpperCase()),
    field('60', 'CAMPINAS'),
    field('62', field('05', orderId)),
    '6304',
  ].join('');
  // The checksum has to cover its own "6304" too, so it is calculated after the join.
  return code + checksum(code);
}

/** A part of a PNG file: its length, type, data and checksum. */
function chunk(type: string, data: Buffer): Buffer {
  // In a PNG, the CRC covers the type and the data but not the length.
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, sum]);
}

/** A QR code as a PNG picture in Base64. */
export function qrPicture(text: string): string {
  const modules = toQR(text);
  // The modules are one flat list of a square, row by row.
  const size = Math.sqrt(modules.length);
  const scale = 6;
  const margin = 4;
  // The margin counts modules on both sides: a code of 21 modules gives (21 + 8) * 6 = 174 pixels.
  const width = (size + 2 * margin) * scale;
  // The bytes that stay zero mean greyscale, the standard compression and filter methods, and no
  // interlacing.
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(width, 4);
  header.writeUInt8(8, 8); // bits for each grey pixel
  const isDark = (x: number, y: number) => {
    const column = Math.floor(x / scale) - margin;
    const row = Math.floor(y / scale) - margin;
    // Without the limits on the column, a pixel in the side margin would read a module of a
    // neighbouring row.
    return column >= 0 && row >= 0 && column < size && row < size && modules[row * size + column] === 1;
  };
  // Each row starts with a 0, which says that no filter was applied to it. Then follows one byte
  // for each pixel, 0 for black and 255 for white.
  const rows = Array.from({ length: width }, (_, y) =>
    Buffer.from([0, ...Array.from({ length: width }, (_unused, x) => (isDark(x, y) ? 0 : 255))]),
  );
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
}

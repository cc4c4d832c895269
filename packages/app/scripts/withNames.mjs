const english = [3, 1, 0x409]; // Windows, UTF-16
const align = (length) => (length + 3) & ~3;

/** The checksum of the TrueType format: the sum of all 4-byte words. */
function sumOf(bytes) {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
}

function nameTable(names) {
  const texts = Object.entries(names).map(([id, text]) => [
    Number(id),
    Buffer.from(text, 'utf16le').swap16(),
  ]);
  const start = 6 + 12 * texts.length;
  let length = 0;
  const records = texts.map(([id, text]) => {
    const record = [...english, id, text.length, length];
    length += text.length;
    return record;
  });
  const head = Buffer.from(Uint16Array.from([0, texts.length, start, ...records.flat()]).buffer).swap16();
  return Buffer.concat([head, ...texts.map(([, text]) => text)]);
}

/** Replaces the names in a TrueType font. `names` maps the format's name ids to texts. */
export function withNames(font, names) {
  const directory = Buffer.from(font.subarray(0, 12 + 16 * font.readUInt16BE(4)));
  const tables = [];
  let [end, head] = [directory.length, 0];
  for (let entry = 12; entry < directory.length; entry += 16) {
    const tag = directory.toString('latin1', entry, entry + 4);
    const [offset, length] = [font.readUInt32BE(entry + 8), font.readUInt32BE(entry + 12)];
    const table = tag === 'name' ? nameTable(names) : font.subarray(offset, offset + length);
    const padded = Buffer.concat([table], align(table.length));
    if (tag === 'head') {
      head = end;
      // the field for the whole font's checksum counts as 0 while that is worked out
      padded.writeUInt32BE(0, 8);
    }
    directory.writeUInt32BE(sumOf(padded), entry + 4);
    directory.writeUInt32BE(end, entry + 8);
    directory.writeUInt32BE(table.length, entry + 12);
    tables.push(padded);
    end += padded.length;
  }
  const renamed = Buffer.concat([directory, ...tables]);
  renamed.writeUInt32BE((0xb1b0afba - sumOf(renamed)) >>> 0, head + 8);
  return renamed;
}

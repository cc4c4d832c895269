/*
 * Produces the gateway's plain text pages: HTML for the sample pages and a PDF for the raffle
 * rules. `samplePage` looks up a page by its key and has `writePage` lay it out with links to the
 * others. The PDF is put together by hand as one string, whose length serves as the byte offset.
 */
import { raffleRules, samplePages } from './data/pages';
import { emojiPath } from './pictures/emoji';

interface Page {
  title: string;
  picture: string;
  paragraphs: string[];
  /** Links to other pages, by their names. */
  links?: [name: string, title: string][];
  /** The text of a button that sends a POST request to the same page. */
  action?: string;
}

export const writePage = ({ title, picture, paragraphs, links = [], action }: Page) =>
  `<!doctype html><html lang="pt-BR"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>body{font:17px/1.5 system-ui,sans-serif;color:#1a202c;background:#f5f5f5;margin:0;padding:32px 20px}
main{max-width:560px;margin:auto}img{width:120px;display:block}h1{font-size:28px;line-height:1.2}
button{font:inherit;font-weight:600;width:100%;padding:14px;border:0;border-radius:8px;color:#fff;background:#1a202c}</style>
<main><img src="${emojiPath(picture)}" alt=""><h1>${title}</h1>${paragraphs.map((text) => `<p>${text}</p>`).join('')}
${links.map(([name, text]) => `<p><a href="${name}">${text}</a></p>`).join('')}
${action ? `<form method="post"><button>${action}</button></form>` : ''}</main></html>`;

export function samplePage(key: string) {
  // Checks own keys only, so a key such as `toString` gives null instead of an inherited member.
  if (!Object.hasOwn(samplePages, key)) return null;
  const others = Object.entries(samplePages).filter(([name]) => name !== key);
  return writePage({ ...samplePages[key], links: others.map(([name, { title }]) => [name, title]) });
}

/** Writes a page of plain text as a PDF file. The table at the end of the file lists where each object begins. */
function writePdf(lines: string[]): Buffer {
  // Backslashes and parentheses delimit strings in a PDF, so each gets a backslash before it.
  const text = lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) Tj T*`).join('\n');
  const content = `BT /F1 11 Tf 18 TL 48 780 Td\n${text}\nET`;
  // The order matters: an object's number is its index plus one, and references such as `4 0 R`
  // rely on it.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Must be read before the object is appended. The first object begins at 9, right after the
    // header.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF`;
  // One byte for each character keeps the offsets and `/Length` true; in UTF-8 an accented letter
  // would shift them.
  return Buffer.from(file, 'latin1');
}

export const raffleRulesFile = () => writePdf(raffleRules);

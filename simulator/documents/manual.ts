/**
 * Writes a PDF by hand: the lines become drawing commands, and manual wraps them in five numbered
 * objects with a table of where they begin. Lengths are counted in characters, which equal bytes
 * while the text is plain ASCII.
 */
const sheet = (lines: readonly string[]) =>
  `BT /F1 18 Tf 40 340 Td 28 TL ${lines.map(line => `(${line}) Tj T*`).join(' ')} ET`;

/** A printed manual of one page, as small as such a document can be. */
export function manual(...lines: readonly string[]): string {
  const text = sheet(lines);
  // References go by position in this array: "4 0 R" is the fourth entry.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 300 400] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, position) => {
    // Read before the object is appended; the first begins at 9, right after the header.
    const place = file.length;
    file += `${position + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  return `${file}${table}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

import { Reply } from "../../core";

/** The built-in fonts have no Romanian letters, so the marks are dropped. */
const literal = (text: string) =>
  `(${text
    .normalize("NFD")
    .replace(/[^ -~]/g, "")
    .replace(/[\\()]/g, "\\$&")})`;

const linesOf = (paragraph: string) => [...(paragraph.match(/\S.{0,48}(?=\s|$)/g) ?? []), ""];

const seal = [
  "###########",
  "#.........#",
  "#....#....#",
  "#...###...#",
  "#.#######.#",
  "#..#####..#",
  "#...###...#",
  "#..##.##..#",
  "#..#...#..#",
  "#.........#",
  "###########",
];

/** A row as a fax sends it: white and black runs in turn, here none longer than one dot. */
function faxRow(row: string) {
  const runs = { ".#": "000111010", ".": "0001110000110111", "#": "00110101010" };
  // The row ends with its last dot, so a white one needs no empty black run after it.
  return row.replace(/\.#|./g, (dots, at) => (dots === "." && at === row.length - 1 ? "000111" : runs[dots as "."]));
}

/** The seal is compressed as a scanner would do it, which a reader needs a decoder for. */
function scannedSeal() {
  const bytes = seal
    .map(faxRow)
    .join("")
    .match(/.{1,8}/g)!;
  const hex = bytes.map((bits) => Number.parseInt(bits.padEnd(8, "0"), 2).toString(16).padStart(2, "0")).join("");
  const size = seal.length;
  return `<< /Subtype /Image /Width ${size} /Height ${size} /ColorSpace /DeviceGray /BitsPerComponent 1 /Length ${hex.length + 1}
/Filter [/ASCIIHexDecode /CCITTFaxDecode] /DecodeParms [null << /Columns ${size} /Rows ${size} >>] >>\nstream\n${hex}>\nendstream`;
}

/** A PDF of one A4 page. */
export function pdf(title: string, paragraphs: readonly string[]) {
  const lines = paragraphs.flatMap(linesOf).map((line) => `${literal(line)} '`);
  const drawing = `0.14 0.25 0.44 rg 0 742 595 100 re f
BT 1 g /Bold 22 Tf 56 782 Td ${literal(title)} Tj ET
BT 0 g /Plain 20 Tf 28 TL 56 716 Td ${lines.join("\n")} ET
q 110 0 0 110 430 56 cm /Seal Do Q`;
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> /XObject << /Seal 7 0 R >> >> >>",
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>",
    scannedSeal(),
  ];
  let file = "%PDF-1.4\n";
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [at, object] of objects.entries()) {
    table += `${String(file.length).padStart(10, "0")} 00000 n \n`;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return new Reply({ body: Buffer.from(file + table + trailer), headers: { "content-type": "application/pdf" } });
}

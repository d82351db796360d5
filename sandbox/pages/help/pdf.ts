import { Reply } from "../../core";

/** The built-in fonts have no Romanian letters, so the marks are dropped. */
const literal = (text: string) =>
  `(${text
    .normalize("NFD")
    .replace(/[^ -~]/g, "")
    .replace(/[\\()]/g, "\\$&")})`;

const linesOf = (paragraph: string) => [...(paragraph.match(/\S.{0,48}(?=\s|$)/g) ?? []), ""];

/** A PDF of one A4 page. */
export function pdf(title: string, paragraphs: readonly string[]) {
  const lines = paragraphs.flatMap(linesOf).map((line) => `${literal(line)} '`);
  const drawing = `0.14 0.25 0.44 rg 0 742 595 100 re f
BT 1 g /Bold 22 Tf 56 782 Td ${literal(title)} Tj ET
BT 0 g /Plain 20 Tf 28 TL 56 716 Td ${lines.join("\n")} ET`;
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>",
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>",
  ];
  let file = "%PDF-1.4\n";
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [at, object] of objects.entries()) {
    table += `${String(file.length).padStart(10, "0")} 00000 n \n`;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  const headers = { "content-type": "application/pdf", "cache-control": "max-age=86400" };
  return new Reply({ body: Buffer.from(file + table + trailer), headers });
}

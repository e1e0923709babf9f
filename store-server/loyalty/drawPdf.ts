/** A PDF of one page: a title, and lines of text below it. */
export function drawPdf(title: string, lines: string[]): Buffer {
  const write = (text: string) => `(${text.replace(/[\\()]/g, '\\$&')}) Tj T*`;
  const content = [
    'BT 56 770 Td 34 TL /F1 24 Tf',
    write(title),
    '20 TL /F2 12 Tf',
    ...lines.map(write),
    'ET',
  ].join('\n');
  const font = (name: string) =>
    `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R/F2 6 0 R>>>>>>',
    `<</Length ${content.length}>>stream\n${content}\nendstream`,
    font('Helvetica-Bold'),
    font('Helvetica'),
  ];

  // Readers find each part by how far it lies from the beginning.
  let text = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = text.length;
    text += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const end = text.length;
  text += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  text += `trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${end}\n%%EOF`;
  return Buffer.from(text, 'latin1');
}

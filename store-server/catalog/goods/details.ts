/** What is told of a good besides its name and its price. As in real stores, the texts differ in form and in detail. */
export interface Details {
  /** The description in HTML. "{text}" is what is said of all goods of the kind. */
  description: string;
  /** Further facts. Some are only meant for the web store. */
  facts?: Record<string, string[]>;
}

/**
 * Returns a heading and a table with one row for each entry, in the order in which they are
 * written: Energía with "180 kcal" becomes a row with the name on the left and the amount on the
 * right. Amounts are finished text with their unit and decimal comma; nothing is calculated.
 * Nothing is escaped either, which is why a portion can contain "&frac14;", and why a bare "<" or
 * "&" in a name or amount would become markup. It has to stand above details, whose descriptions
 * call it while the module loads.
 */
const nutrition = (portion: string, rows: Record<string, string>) => `
<h3>Información nutricional</h3>
<table border="1" cellpadding="4" style="width: 600px">
<tr><th colspan="2">Porción: ${portion}</th></tr>
${Object.entries(rows)
  .map(([name, amount]) => `<tr><td>${name}</td><td align="right">${amount}</td></tr>`)
  .join('\n')}
</table>`;

/** What is told of goods, by the slug of one or the name of its category. */
export const details: Record<string, Details> = {
  'Arroces Empacados y Granel': {
    description: `<p>{text}</p>
<p><strong>Queda suelto y rinde m&aacute;s:</strong> usa dos tazas de agua por cada taza de arroz.</p>
<p><img src="/arquivos/granos.png" alt="Arroz servido con otros granos" width="320" height="320" /></p>
<h3>Ideal para</h3>
<ul>
<li>Arroz con pollo</li>
<li>Acompa&ntilde;ar <a href="/supermercado/despensa/granos">fr&iacute;joles y lentejas</a></li>
<li>Postres:
  <ul><li>Arroz con leche</li><li>Arroz con coco</li></ul>
</li>
</ul>
${nutrition('50 g (&frac14; de taza)', { Energía: '180 kcal', Carbohidratos: '40 g', 'Azúcares añadidos': '0 g', Proteína: '3,5 g', Sodio: '0 mg' })}`,
    facts: {
      Peso_neto: ['Ver empaque'],
      'Ficha html': ['<b>Arroz</b>'],
      'Condiciones de almacenamiento y conservación': [
        'Lugar fresco y seco, lejos de productos con olores fuertes',
      ],
      Alérgenos: ['Puede contener gluten', 'Puede contener soya'],
    },
  },
  'Café, Chocolate y Aromáticas': {
    description: `<div>{text}</div><div><br></div>
<div>preparación:</div>
<ol><li>Calienta el agua <u>sin que hierva</u>.<li>Agrega dos cucharadas por taza.<li>Espera cuatro minutos y sirve.</ol>
<div>Va bien con <a href="/supermercado/despensa/galletas">unas galletas</a> o con <a href="/panela-cuadrada-panelaura-x-500-g/p">panela</a>.</div>`,
    facts: { Peso_neto: ['Ver empaque'] },
  },
  Galletas: {
    description: `{text}<br><br>
${nutrition('1 paquete (25 g)', { Energía: '115 kcal', 'Grasa total': '4 g', 'Grasa saturada': '1,8 g', Carbohidratos: '18 g', Sodio: '95 mg' })}
<p style="color:#ffffff;background:#000">Exceso en azúcares y en grasas saturadas</p>`,
  },
  Lavadoras: {
    description: `<center><h2>Ropa limpia, casa en silencio</h2></center>
<p style="text-align:center"><img src="/arquivos/campana-electrohogar.png" alt="Una cocina con todos sus electrodomésticos"></p>
<p>{text}</p>
<h3>Programas</h3>
<table>
<thead><tr><th>Programa</th><th>Tiempo</th><th>Agua</th><th>Temperatura</th></tr></thead>
<tbody>
<tr><td>Normal</td><td>55 min</td><td>110 L</td><td rowspan="2">Fr&iacute;a</td></tr>
<tr><td>R&aacute;pido</td><td>25 min</td><td>60 L</td></tr>
<tr><td>S&aacute;banas y cobijas</td><td>80 min</td><td>140 L</td><td>40 &deg;C</td></tr>
</tbody>
</table>
<iframe width="560" height="315" src="https://videos.example/embed/lavadora" allowfullscreen></iframe>
<p>&iquest;Dudas con la instalaci&oacute;n? Lee las <a href="/preguntas-frecuentes">preguntas frecuentes</a> o ll&aacute;manos al <a href="tel:+576015550100">601 555 0100</a>.</p>`,
    facts: {
      ean: ['7701234567897'],
      'Nivel de ruido': ['52 dB'],
      Incluye: ['Mangueras', 'Manual', 'Llave de transporte'],
      'Ficha html': ['<table></table>'],
    },
  },
  Televisores: {
    description: `{text}
<p><a href="/electrodomesticos-y-tecnologia/tv-audio-y-video/accesorios-tv-audio-y-video">Soportes y cables para tu televisor</a></p>`,
  },
  Dolor: {
    description: `<!--[if gte mso 9]><xml><w:WordDocument><w:View>Normal</w:View></w:WordDocument></xml><![endif]-->
<style>p.MsoNormal { margin: 0cm; font-size: 11.0pt; }</style>
<p class=MsoNormal><span lang=ES-CO style='font-size:11.0pt;font-family:"Calibri",sans-serif'>{text}<o:p></o:p></span></p>
<p class=MsoNormal><o:p>&nbsp;</o:p></p>
<p class=MsoListParagraph style='text-indent:-18.0pt'><![if !supportLists]><span style='font-family:Symbol'>·<span style='font:7.0pt "Times New Roman"'>&nbsp;&nbsp; </span></span><![endif]>Mant&eacute;ngalo fuera del alcance de los ni&ntilde;os &#150; y lejos de la luz</p>`,
  },
  'tetera-esmaltada-2-litros-ollaria': { description: '' },
};

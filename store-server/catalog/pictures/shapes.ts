export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A thing on a ground of 320 by 320. `currentColor` is its own colour. */
interface Shape {
  body: string;
  /** Where it bears the brand, a drawing and the size. */
  label?: Box;
  /** Whether the label is white paper, as on a glass. */
  isPaper?: boolean;
  /** Where one sees the goods themselves, or what a screen shows. */
  window?: Box;
}

const box = (x: number, y: number, width: number, height: number): Box => ({ x, y, width, height });
const flat = (path: string, fill: string) =>
  `<path fill="${fill}" fill-rule="evenodd" d="${path}"/>`;
/** The thing's own colour below a second one that is partly transparent. */
const veiled = (path: string, veil: string) => flat(path, 'currentColor') + flat(path, veil);
/** Light falls on it from the left. */
const round = (path: string, fill = 'currentColor') => flat(path, fill) + flat(path, 'url(#round)');
const block = ({ x, y, width, height }: Box, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const roundBlock = (area: Box, radius: number, fill = 'currentColor') =>
  block(area, radius, fill) + block(area, radius, 'url(#round)');
const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const shadow = '#0004';
const light = '#fff6';
const steel = '#cfd4d8';
const ink = '#1f2429';

/** The light that round things need; every picture that shows some defines it once. */
export const roundLight = `<linearGradient id="round">
<stop stop-opacity=".22"/><stop offset=".16" stop-color="#fff" stop-opacity=".28"/>
<stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".24"/>
</linearGradient>`;

export const shapes: Record<string, Shape> = {
  bag: {
    body:
      round('M68 22H252L248 50C262 108 262 214 248 272L252 300H68L72 272C58 214 58 108 72 50Z') +
      flat('M68 22H252L249 44H71ZM71 278H249L252 300H68Z', light),
    label: box(76, 54, 168, 214),
  },
  pouch: {
    body:
      round('M88 20H232L256 254C256 292 240 302 160 302C80 302 64 292 64 254Z') +
      flat('M88 20H232L234 44H86Z', light),
    label: box(84, 56, 152, 222),
  },
  box: {
    body: round('M56 26H232V300H56Z') + veiled('M232 26L266 44V282L232 300Z', shadow),
    label: box(64, 38, 160, 250),
  },
  packet: {
    body:
      round('M14 96H282V260H14Z') +
      veiled('M14 96L36 72H306L282 96Z', light) +
      veiled('M282 96L306 72V236L282 260Z', shadow),
    label: box(22, 104, 252, 148),
  },
  carton: {
    body:
      round('M78 104H242V300H78Z') +
      round('M78 104L104 50H216L242 104Z') +
      veiled('M104 22H216V52H104Z', '#fff9') +
      disc(160, 78, 16, '#fff') +
      disc(160, 78, 16, 'url(#round)'),
    label: box(86, 110, 148, 182),
  },
  bottle: {
    body:
      round('M134 14H186V42H134Z', '#fff') +
      round(
        'M138 42H182V60C182 88 230 94 230 138V280Q230 302 208 302H112Q90 302 90 280V138C90 94 138 88 138 60Z',
      ),
    label: box(94, 118, 132, 172),
  },
  spirit: {
    body:
      round('M138 10H182V54H138Z') +
      round(
        'M143 54H177V84C177 114 228 118 228 158V282Q228 302 208 302H112Q92 302 92 282V158C92 118 143 114 143 84Z',
        '#e6cfa8',
      ),
    label: box(92, 156, 136, 128),
    isPaper: true,
  },
  wine: {
    body:
      round('M142 8H178V74H142Z') +
      round(
        'M144 74H176V94C176 126 218 130 218 166V284Q218 302 200 302H120Q102 302 102 284V166C102 130 144 126 144 94Z',
        '#3d4a2c',
      ),
    label: box(102, 164, 116, 120),
    isPaper: true,
  },
  beer: {
    body:
      round('M143 14H177V32H143Z') +
      round(
        'M146 32H174V82C174 116 212 122 212 158V286Q212 302 196 302H124Q108 302 108 286V158C108 122 146 116 146 82Z',
        '#7a4a1e',
      ),
    label: box(108, 156, 104, 128),
    isPaper: true,
  },
  can: {
    body:
      round('M104 30Q160 18 216 30L228 56V272L216 296Q160 306 104 296L92 272V56Z', steel) +
      round('M92 56H228V272H92Z'),
    label: box(96, 62, 128, 204),
  },
  tin: {
    body:
      round('M34 104V250Q160 306 286 250V104Z', steel) +
      round('M34 122V236Q160 290 286 236V122Z') +
      `<ellipse cx="160" cy="104" rx="126" ry="32" fill="#e3e7ea"/>` +
      `<ellipse cx="160" cy="104" rx="110" ry="25" fill="#c6ccd1"/>`,
    label: box(66, 138, 188, 120),
  },
  jar: {
    body:
      round(
        'M84 80H236Q254 96 254 122V268Q254 302 222 302H98Q66 302 66 268V122Q66 96 84 80Z',
        '#f3e8d6',
      ) + round('M80 24H240V76H80Z'),
    label: box(68, 116, 184, 162),
    isPaper: true,
  },
  tub: {
    body:
      round('M58 100H262L242 286Q240 300 226 300H94Q80 300 78 286Z') +
      round('M46 68H274V102H46Z', '#fff'),
    label: box(76, 108, 168, 178),
  },
  tube: {
    body:
      round('M90 16H230L206 252H114Z') +
      flat('M90 16H230L228 38H92Z', light) +
      round('M116 252H204V302H116Z', '#fff'),
    label: box(112, 44, 96, 202),
  },
  spray: {
    body:
      round('M104 12H196Q220 12 232 44L236 58H210L200 46H180V78H138V46H104Z', '#fff') +
      round(
        'M138 78H182C186 114 230 122 230 164V280Q230 302 208 302H112Q90 302 90 280V164C90 122 134 114 138 78Z',
      ),
    label: box(94, 144, 132, 146),
  },
  jug: {
    body:
      round('M82 12H136V44H82Z', '#fff') +
      round(
        'M80 44H184Q262 56 266 130V280Q266 302 244 302H76Q54 302 54 280V88Q54 54 80 44ZM186 72Q236 88 236 140Q218 128 186 108Z',
      ),
    label: box(62, 134, 196, 160),
  },
  pack: {
    body:
      `<path d="M108 70Q160 4 212 70" fill="none" stroke="currentColor" stroke-width="14"/>` +
      round('M24 78Q160 54 296 78Q308 180 296 290Q160 312 24 290Q12 180 24 78Z'),
    label: box(34, 88, 252, 198),
  },
  stick: {
    body:
      round('M104 20Q160 4 216 20V116H104Z', '#fff') +
      round('M96 116H224V286Q224 302 208 302H112Q96 302 96 286Z'),
    label: box(100, 124, 120, 168),
  },
  tray: {
    body:
      roundBlock(box(0, 36, 320, 248), 36, '#dfe3e6') + block(box(18, 54, 284, 212), 24, '#f4f6f7'),
    window: box(22, 54, 212, 212),
    label: box(186, 190, 124, 72),
    isPaper: true,
  },
  eggs: {
    body:
      [86, 118, 150]
        .flatMap((y, row) =>
          [0, 1, 2, 3, 4].map((column) => egg(36 + column * 56 + (row % 2) * 24, y)),
        )
        .join('') + round('M8 194H312L292 290H28Z', '#a9b0a2'),
    label: box(40, 204, 240, 78),
  },
  tv: {
    body:
      flat('M104 262H216L228 276H92Z', ink) +
      flat('M146 236H174V264H146Z', ink) +
      block(box(6, 52, 308, 188), 6, ink),
    window: box(13, 59, 294, 170),
  },
  phone: {
    body:
      roundBlock(box(92, 14, 136, 286), 24) +
      block(box(106, 28, 56, 76), 18, '#0005') +
      disc(134, 50, 14, ink) +
      disc(134, 82, 14, ink) +
      disc(134, 50, 6, '#5b7fa6') +
      disc(134, 82, 6, '#5b7fa6'),
    label: box(100, 196, 120, 90),
  },
  tablet: {
    body: block(box(52, 16, 216, 286), 16, ink),
    window: box(64, 32, 192, 254),
  },
  fridge: {
    body:
      round('M74 14H246V300H74Z') +
      flat('M74 116H246V121H74Z', shadow) +
      flat('M224 66H232V108H224ZM224 132H232V196H224Z', '#0006') +
      flat('M104 150H148V206H104Z', '#0003'),
  },
  washer: {
    body:
      round('M44 26H276V300H44Z') +
      flat('M44 26H276V72H44Z', '#0002') +
      flat('M62 42H130V56H62Z', '#fff9') +
      disc(244, 49, 11, '#fffc') +
      disc(160, 184, 84, '#f4f6f8') +
      disc(160, 184, 66, ink) +
      disc(160, 184, 58, '#4d7ea8') +
      `<path d="M104 196Q132 176 160 196T216 196A58 58 0 0 1 104 196Z" fill="#a9d3f0"/>`,
  },
  stove: {
    body:
      flat('M40 52H280L292 84H28Z', ink) +
      [84, 132, 188, 236]
        .map((x) => `<ellipse cx="${x}" cy="68" rx="18" ry="6" fill="#6b7280"/>`)
        .join('') +
      round('M28 84H292V300H28Z') +
      [72, 116, 160, 204, 248].map((x) => disc(x, 108, 10, ink)).join('') +
      flat('M56 142H264V254H56Z', ink) +
      flat('M70 156H250V240H70Z', '#6b4a2b') +
      flat('M56 268H264V278H56Z', shadow),
  },
  aircon: {
    body:
      roundBlock(box(8, 96, 304, 108), 16, '#f1f4f6') +
      flat('M28 172H292V184H28Z', '#0003') +
      flat('M252 122H284V136H252Z', '#16a34a') +
      `<path d="M80 222q-14 20 0 36M160 222q-14 20 0 36M240 222q-14 20 0 36" fill="none" stroke="#7cc4ea" stroke-width="8" stroke-linecap="round"/>`,
  },
  fan: {
    body:
      flat('M152 200H168V286H152Z', ink) +
      flat('M104 284H216V300H104Z', ink) +
      disc(160, 112, 100, '#e5e9ec') +
      [0, 120, 240]
        .map(
          (turn) =>
            `<path d="M160 112C110 90 120 30 168 28C192 52 184 92 160 112Z" fill="currentColor" transform="rotate(${turn} 160 112)"/>`,
        )
        .join('') +
      `<g fill="none" stroke="#9aa4ad" stroke-width="4"><circle cx="160" cy="112" r="100"/><circle cx="160" cy="112" r="68"/><circle cx="160" cy="112" r="36"/></g>` +
      disc(160, 112, 16, ink),
  },
  fryer: {
    body:
      round('M70 60Q74 20 160 20Q246 20 250 60L262 270Q262 300 230 300H90Q58 300 58 270Z') +
      block(box(116, 48, 88, 34), 8, '#0007') +
      flat('M128 60H192V70H128Z', '#7ee0ff') +
      flat('M62 128H258V134H62Z', '#0006') +
      block(box(134, 150, 52, 96), 12, ink),
  },
  blender: {
    body:
      flat('M108 14H212V34H108Z', ink) +
      flat('M92 34H228L206 190H114Z', '#d9ecf5') +
      flat('M101 96H219L206 190H114Z', '#f48fb1') +
      flat('M92 34H228L206 190H114Z', 'url(#round)') +
      `<path d="M222 60q40 4 28 56t-40 42" fill="none" stroke="${ink}" stroke-width="12"/>` +
      round('M104 190H216L240 300H80Z') +
      disc(160, 246, 22, '#fffc') +
      flat('M157 228H163V246H157Z', ink),
  },
  microwave: {
    body:
      roundBlock(box(6, 72, 308, 186), 10, steel) +
      flat('M22 90H228V240H22Z', ink) +
      flat('M42 108H208V222H42Z', '#5a4632') +
      flat('M246 92H300V116H246Z', '#7ee0ff') +
      [138, 164, 190].flatMap((y) => [256, 273, 290].map((x) => disc(x, y, 6, '#0007'))).join('') +
      flat('M246 214H300V236H246Z', '#0005'),
  },
  pot: {
    body:
      `<path d="M44 150H6M276 150H314" stroke="${ink}" stroke-width="20" stroke-linecap="round"/>` +
      round('M40 122H280V254Q280 292 242 292H78Q40 292 40 254Z') +
      round('M30 104H290V126H30Z', steel) +
      round('M48 104Q60 52 160 52Q260 52 272 104Z', steel) +
      block(box(136, 30, 48, 24), 10, ink),
  },
  pan: {
    body:
      `<path d="M214 214L300 296" stroke="${ink}" stroke-width="24" stroke-linecap="round"/>` +
      disc(134, 134, 116, '#3a4046') +
      disc(134, 134, 100, ink) +
      `<circle cx="134" cy="134" r="100" fill="url(#round)"/>`,
  },
  kettle: {
    body:
      `<path d="M228 96q66 6 50 92t-58 76" fill="none" stroke="${ink}" stroke-width="20"/>` +
      round('M76 72L34 96L72 128L58 274Q58 300 84 300H212Q238 300 236 274L220 72Z') +
      round('M78 72Q84 36 148 36T218 72Z', ink) +
      disc(148, 28, 12, ink),
  },
  iron: {
    body:
      `<path d="M96 140Q110 66 196 66H262L278 178" fill="none" stroke="currentColor" stroke-width="30" stroke-linejoin="round"/>` +
      round('M10 236Q46 150 150 146H276L292 236Z') +
      flat('M6 236H296V256H6Z', steel),
  },
  soundbar: {
    body:
      roundBlock(box(4, 206, 220, 44), 12, ink) +
      block(box(206, 94, 106, 156), 10, '#30363c') +
      disc(259, 150, 36, ink) +
      disc(259, 150, 20, '#5b6470') +
      flat('M242 208H276V216H242Z', '#5b6470'),
  },
  speaker: {
    body:
      roundBlock(box(78, 14, 164, 288), 26) +
      disc(160, 84, 38, ink) +
      disc(160, 84, 18, '#6b7580') +
      disc(160, 206, 62, ink) +
      disc(160, 206, 32, '#6b7580') +
      disc(160, 206, 14, ink),
  },
  pillow: {
    body:
      round('M30 96Q160 74 290 96Q304 160 290 244Q160 266 30 244Q16 160 30 96Z', '#eef3f8') +
      `<path d="M46 112Q160 92 274 112Q286 164 274 228Q160 248 46 228Q34 164 46 112Z" fill="none" stroke="#c5d3e2" stroke-width="4" stroke-dasharray="10 8"/>`,
  },
  towel: {
    body: [0, 1, 2]
      .map((fold) => {
        const y = 62 + fold * 66;
        return (
          round(`M40 ${y}H262Q292 ${y} 292 ${y + 31}T262 ${y + 62}H40Q28 ${y + 31} 40 ${y}Z`) +
          flat(`M60 ${y + 42}H270V${y + 50}H58Z`, light)
        );
      })
      .join(''),
  },
  treadmill: {
    body:
      `<path d="M214 244L256 60H198" fill="none" stroke="${ink}" stroke-width="18" stroke-linejoin="round"/>` +
      `<rect x="176" y="34" width="86" height="40" rx="8" fill="currentColor" transform="rotate(-12 219 54)"/>` +
      `<path d="M18 282L40 240H262L296 282Z" fill="#30363c"/>` +
      `<path d="M50 274L64 248H244L262 274Z" fill="#5b6470"/>` +
      flat('M14 282H300V296H14Z', ink),
  },
  dumbbell: {
    body:
      round('M92 148H228V172H92Z', steel) +
      round('M58 86H96V234H58Z') +
      round('M224 86H262V234H224Z') +
      round('M28 112H58V208H28Z') +
      round('M262 112H292V208H262Z'),
  },
};

function egg(x: number, y: number) {
  const outline = `M${x - 26} ${y + 12}c0 -64 52 -64 52 0s-52 40 -52 0z`;
  return round(outline) + `<path fill="none" stroke="#0003" stroke-width="2" d="${outline}"/>`;
}

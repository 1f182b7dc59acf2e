type Silhouette = {
  /** The painted body from the rear bumper over the roof to the front one. */
  body: string;
  windows: string[];
};

/** A car on a transparent ground, looking to the right. */
export function drawCar(body: string, color: string, view: 'side' | 'three-quarter') {
  const { body: outline, windows } = SILHOUETTES[body.toLowerCase()] ?? SEDAN;
  const paint = PAINTS[color.toLowerCase()] ?? PAINTS.gray;
  const turn = view === 'side' ? '' : ' transform="translate(28 14) skewY(-3) scale(.86 1)"';

  return `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="360" viewBox="0 0 400 180">
  <defs><linearGradient id="shine" x1="0" y1="0" x2="0" y2="1">
    <stop offset="0" stop-color="#fff" stop-opacity=".35"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/>
    <stop offset="1" stop-color="#000" stop-opacity=".25"/>
  </linearGradient></defs>
  <g${turn}>
    <ellipse cx="200" cy="160" rx="178" ry="9" fill="#17191c" opacity=".16"/>
    <path d="${outline}" fill="${paint}"/><path d="${outline}" fill="url(#shine)"/>
    ${windows.map(window => `<path d="${window}" fill="#2b3a4a"/>`).join('')}
    <path d="M30 118H372" stroke="#000" stroke-opacity=".18" stroke-width="2"/>
    <path d="M356 100h18v10h-12z" fill="#fff6d5"/><path d="M26 98h12v12H25z" fill="#c14445"/>
    ${drawWheel(98)}${drawWheel(306)}
  </g>
</svg>`;
}

function drawWheel(x: number) {
  return `<circle cx="${x}" cy="136" r="25" fill="#17191c"/><circle cx="${x}" cy="136" r="15" fill="#c9ced8"/>
    <circle cx="${x}" cy="136" r="5" fill="#5a5a72"/>`;
}

const PAINTS: Record<string, string> = {
  black: '#25282d',
  blue: '#2f74b5',
  gray: '#8b919c',
  green: '#2f6b4f',
  red: '#b3343a',
  white: '#eef1f4',
};

const SEDAN: Silhouette = {
  body: 'M24 134V104Q26 92 50 90L92 86Q130 50 160 48H226Q250 50 288 86L348 94Q376 98 378 116V134Z',
  windows: ['M110 86Q138 58 162 57H194V86Z', 'M202 57H224Q244 60 272 86H202Z'],
};

const SUV: Silhouette = {
  body: 'M24 134V92Q26 80 40 76L62 42Q68 34 84 34H232Q250 34 290 78L350 88Q376 92 378 112V134Z',
  windows: ['M62 76L80 44H130V76Z', 'M138 44H200V76H138Z', 'M208 44H230Q242 46 272 76H208Z'],
};

const SILHOUETTES: Record<string, Silhouette> = {
  sedan: SEDAN,
  suv: SUV,
  minivan: {
    body: 'M24 134V84Q26 48 50 38Q60 32 90 32H226Q256 32 306 82L356 94Q376 98 378 114V134Z',
    windows: ['M46 76Q48 48 64 42H128V76Z', 'M136 42H204V76H136Z', 'M212 42H226Q248 44 284 76H212Z'],
  },
  wagon: {
    body: 'M24 134V98Q26 84 44 82L66 54Q72 46 88 46H226Q248 46 288 84L348 92Q376 96 378 114V134Z',
    windows: ['M66 82L84 55H134V82Z', 'M142 55H202V82H142Z', 'M210 55H226Q242 58 270 82H210Z'],
  },
  hatchback: {
    body: 'M25 134V96Q27 84 46 80L78 50Q86 44 102 44H220Q244 46 284 84L344 94Q372 98 374 116V134Z',
    windows: ['M70 82L96 54H150V82Z', 'M158 54H194V82H158Z', 'M202 54H220Q238 58 266 82H202Z'],
  },
  pickup: {
    body: 'M20 134V88H146V46Q148 38 162 38H232Q250 38 284 80L352 88Q378 92 380 112V134Z',
    windows: ['M158 80V48H200V80Z', 'M208 48H230Q242 50 266 80H208Z'],
  },
  convertible: {
    body: 'M26 134V106Q30 94 60 92L122 88Q150 96 190 92L222 88L300 90L350 98Q374 102 376 118V134Z',
    windows: ['M212 90L190 62L196 60L236 90Z'],
  },
};

/** A wash at the lake; the hour of the day tells the sites apart. */
export function drawScene(hour: number) {
  const [sky, glow, hills] = SKIES[hour % SKIES.length] ?? SKIES[0];

  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="720" viewBox="0 0 600 360">
  <defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
    <stop offset="0" stop-color="${sky}"/><stop offset="1" stop-color="${glow}"/>
  </linearGradient></defs>
  <path d="M0 0h600v360H0z" fill="url(#sky)"/>
  <circle cx="${90 + ((hour * 83) % 420)}" cy="92" r="30" fill="#fff" opacity=".75"/>
  <path d="M0 214Q110 150 230 204T470 190T600 206V360H0z" fill="${hills}"/>
  <path d="M0 236H600V282H0z" fill="#0d7fb0" opacity=".55"/>
  <path d="M0 276H600V360H0z" fill="#3a4350"/>
  <path d="M20 322h70m40 0h70m40 0h70m40 0h70m40 0h70" stroke="#fff" stroke-width="5" opacity=".7"/>
  <path d="M150 146H462L448 122H164z" fill="#0a5f8a"/>
  <path d="M160 146H452V284H160z" fill="#f6fcff"/>
  <path d="M160 146H452V162H160z" fill="#ff7a45"/>
  <path d="M188 284V196Q188 184 200 184H288Q300 184 300 196V284z" fill="#22303f"/>
  <path d="M204 184v74m14-74v52m14-52v84m14-84v58m14-58v76m14-76v50" stroke="#7fd3f2" stroke-width="5" stroke-linecap="round"/>
  <path d="M324 186h50v44h-50zm62 0h50v44h-50z" fill="#9fdcf5"/>
  <path d="M392 92q18 24 0 34q-18-10 0-34" fill="#7fd3f2"/>
</svg>`;
}

const SKIES = [
  ['#1d8fc4', '#d9f1fb', '#4d9a78'],
  ['#3f6fb0', '#ffd9b8', '#3d7c69'],
  ['#56b4dd', '#f4fbff', '#6aab74'],
  ['#2b4c86', '#f5a98a', '#2f6358'],
] as const;

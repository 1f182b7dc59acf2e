import { ELottieAnimations } from '@/common';

type Color = readonly [number, number, number];

/** The animation document at a path: a check mark for what has succeeded, else drops for a wait. */
export function drawAnimation(path: string) {
  const isSuccess = SUCCESSES.some(key => path.endsWith(`/${key}.json`));
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: 60,
    w: 300,
    h: 300,
    nm: isSuccess ? 'check mark' : 'drops',
    ddd: 0,
    assets: [],
    layers: isSuccess ? [drawTick(), drawDisc()] : [0, 1, 2].map(drawDrop),
  };
}

const SUCCESSES = [
  ELottieAnimations.Success,
  ELottieAnimations.PaymentSuccessful,
  ELottieAnimations.RetentionOfferAccepted,
];

/** The drops rise and fall in turn. */
function drawDrop(index: number) {
  const x = 90 + index * 60;
  const start = index * 6;
  const frame = (time: number, y: number) => ({
    t: time,
    s: [x, y, 0],
    i: { x: 0.5, y: 1 },
    o: { x: 0.5, y: 0 },
  });
  const position = {
    a: 1,
    k: [frame(start, 170), frame(start + 15, 110), frame(start + 30, 170), { t: 60, s: [x, 170, 0] }],
  };
  return drawLayer(`drop ${index + 1}`, position, drawCircle(40, BLUE));
}

const drawDisc = () => drawLayer('disc', still([150, 150, 0]), drawCircle(240, GREEN));

/** Drawn from its left end, as by a pen. */
function drawTick() {
  const corners = [
    [-55, 5],
    [-15, 45],
    [60, -40],
  ];
  const straight = corners.map(() => [0, 0]);
  const end = {
    a: 1,
    k: [
      { t: 6, s: [0], i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } },
      { t: 24, s: [100] },
    ],
  };
  return drawLayer('tick', still([150, 150, 0]), [
    { ty: 'sh', ks: still({ c: false, v: corners, i: straight, o: straight }) },
    { ty: 'tm', s: still(0), e: end, o: still(0), m: 1 },
    { ty: 'st', c: still([1, 1, 1, 1]), o: still(100), w: still(24), lc: 2, lj: 2 },
  ]);
}

const BLUE: Color = [0.04, 0.43, 0.62];
const GREEN: Color = [0.18, 0.49, 0.2];

const still = (value: unknown) => ({ a: 0, k: value });

const drawCircle = (size: number, color: Color) => [
  { ty: 'el', p: still([0, 0]), s: still([size, size]), d: 1 },
  { ty: 'fl', c: still([...color, 1]), o: still(100), r: 1 },
];

function drawLayer(name: string, position: object, shapes: object[]) {
  const place = { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) };
  return {
    ddd: 0,
    ty: 4,
    nm: name,
    sr: 1,
    ks: { o: still(100), r: still(0), p: position, a: still([0, 0, 0]), s: still([100, 100, 100]) },
    ao: 0,
    shapes: [{ ty: 'gr', it: [...shapes, place] }],
    ip: 0,
    op: 60,
    st: 0,
    bm: 0,
  };
}

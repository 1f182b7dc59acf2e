/** An animation document: drops that rise and fall in turn, as for a wait. */
export function drawAnimation(color: readonly [number, number, number] = [0.04, 0.43, 0.62]) {
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: 60,
    w: 300,
    h: 300,
    nm: 'drops',
    ddd: 0,
    assets: [],
    layers: [0, 1, 2].map(index => drawDrop(index, color)),
  };
}

function drawDrop(index: number, color: readonly [number, number, number]) {
  const x = 90 + index * 60;
  const start = index * 6;
  const still = (value: number | number[]) => ({ a: 0, k: value });
  const frame = (time: number, y: number) => ({
    t: time,
    s: [x, y, 0],
    i: { x: 0.5, y: 1 },
    o: { x: 0.5, y: 0 },
  });

  return {
    ddd: 0,
    ind: index + 1,
    ty: 4,
    nm: `drop ${index + 1}`,
    sr: 1,
    ks: {
      o: still(100),
      r: still(0),
      p: { a: 1, k: [frame(start, 170), frame(start + 15, 110), frame(start + 30, 170), { t: 60, s: [x, 170, 0] }] },
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
    ao: 0,
    shapes: [
      {
        ty: 'gr',
        it: [
          { ty: 'el', p: still([0, 0]), s: still([40, 40]), d: 1 },
          { ty: 'fl', c: still([...color, 1]), o: still(100), r: 1 },
          { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
        ],
      },
    ],
    ip: 0,
    op: 60,
    st: 0,
    bm: 0,
  };
}

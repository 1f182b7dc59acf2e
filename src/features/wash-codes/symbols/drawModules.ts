/** The path of a code's dark modules, each a unit wide and high. */
export function drawModules(rows: boolean[][]) {
  return rows
    .map((row, y) =>
      getRuns(row)
        .map(([x, length]) => `M${x} ${y}h${length}v1h-${length}z`)
        .join(''),
    )
    .join('');
}

/** Modules side by side are one shape: no light comes through between them. */
function getRuns(row: boolean[]) {
  const runs: [start: number, length: number][] = [];
  row.forEach((isDark, x) => {
    const last = runs.at(-1);
    if (!isDark) return;
    if (last && row[x - 1]) last[1] += 1;
    else runs.push([x, 1]);
  });
  return runs;
}

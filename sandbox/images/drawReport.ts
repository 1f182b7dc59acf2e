/** The bars of a report; its number tells them from those of others. */
export function drawReport(id: number) {
  const bars = Array.from({ length: 9 }, (_, index) => {
    const height = 40 + ((id * 37 + index * index * 23) % 140);
    return `<path d="M${70 + index * 52} ${250 - height}h32v${height}h-32z"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="600" viewBox="0 0 600 300">
  <path d="M0 0h600v300H0z" fill="#eef6fa"/><g fill="#1b9fd1">${bars.join('')}</g>
  <path d="M50 40V250H550" fill="none" stroke="#5a6b7b" stroke-width="3"/>
</svg>`;
}

import type { View } from 'react-native';

/** The browser's picture keeps the view's text as text. */
export async function withPicture(view: View, use: (fileUrl: string) => Promise<void>) {
  const element = view as unknown as HTMLElement;
  const { width, height } = element.getBoundingClientRect();
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="100%" height="100%">${new XMLSerializer().serializeToString(copyWithStyles(element))}</foreignObject></svg>`;
  await use(`data:image/svg+xml,${encodeURIComponent(svg)}`);
}

/** Outside the page its style sheets don't count. */
function copyWithStyles(element: Element) {
  const copy = element.cloneNode() as HTMLElement;
  const styles = getComputedStyle(element);
  copy.removeAttribute('class');
  copy.style.cssText = Array.from(styles, name => `${name}: ${styles.getPropertyValue(name)}`).join(';');
  copy.append(
    ...Array.from(element.childNodes, child => (child instanceof Element ? copyWithStyles(child) : child.cloneNode())),
  );
  return copy;
}

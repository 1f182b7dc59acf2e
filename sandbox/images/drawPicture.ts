import { BRAND_IMAGES, drawPlan, drawProduct, drawWash } from './drawBrandImage';
import { drawCar } from './drawCar';
import { drawReport } from './drawReport';
import { drawScene } from './drawScene';

/** The picture behind one of the sandbox's own addresses, if it has one. */
export function drawPicture(path: string): string | undefined {
  const [, , kind = '', ...names] = decodeURIComponent(path)
    .replace(/\.svg$/, '')
    .split('/');
  return PICTURES[kind]?.(...names);
}

const PICTURES: Record<string, (...names: string[]) => string | undefined> = {
  brand: key => Object.entries(BRAND_IMAGES).find(([name]) => name === key)?.[1](),
  car: (body = '', color = '', view) => drawCar(body, color, view === 'side' ? view : 'three-quarter'),
  plan: ordinal => drawPlan(Number(ordinal)),
  wash: (name = '') => drawWash(name),
  gift: (offer = '') => drawWash(offer),
  product: (name = '') => drawProduct(name),
  report: id => drawReport(Number(id)),
  site: id => drawScene(Number(id)),
};

import type { EEndpointType } from '@/common';
import type { BodyOf, BodyShape } from './BodyShape';
import type { Call } from './Call';

/** The calls of one of the platform's resources. */
export type Resource = Endpoint[];

export type Endpoint = {
  method: 'GET' | 'POST';
  path: Path;
  body: BodyShape;
  answer: (call: Call<never>) => unknown;
};

/** Audience and path, such as "user/products/get-all-products"; a segment ":name" takes any value. */
type Path = `${EEndpointType}/${string}`;

export function get(path: Path, answer: (call: Call) => unknown): Endpoint {
  return { method: 'GET', path, body: {}, answer };
}

export function post<const Shape extends BodyShape>(
  path: Path,
  body: Shape,
  answer: (call: Call<BodyOf<Shape>>) => unknown,
): Endpoint {
  return { method: 'POST', path, body, answer };
}

import type { Route } from '@react-navigation/native';
import { navigationRef } from '@/core';

/** The route in front, with what it was given: where a press has led. */
export function getRoute() {
  const route = navigationRef.getCurrentRoute() as Route<string> | undefined;
  return route?.params ? [route.name, route.params] : [route?.name];
}

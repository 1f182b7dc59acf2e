import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';

/** The app's navigation container, for code outside any screen. Empty until the container is there. */
export const navigationRef = createNavigationContainerRef();

export function outsideNavigate(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
}

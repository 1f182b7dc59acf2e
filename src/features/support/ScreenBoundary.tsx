import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ComponentType, Fragment, type PropsWithChildren, type ReactElement } from 'react';
import { ErrorBoundary, PauseLoading } from '@/core';
import { SomethingWentWrongScreen } from './SomethingWentWrongScreen';

type ScreenBoundaryProps = PropsWithChildren<{
  goBack?: () => void;
  /** Around a whole app: what ends its loading is gone with it. */
  isApp?: boolean;
}>;

/** What can't be drawn gives way to the error screen, and everything around it stays. */
export function ScreenBoundary({ goBack, isApp = false, children }: ScreenBoundaryProps) {
  const Frame: ComponentType<PropsWithChildren> = isApp ? PauseLoading : Fragment;
  return (
    <ErrorBoundary
      renderError={retry => (
        <Frame>
          <SomethingWentWrongScreen
            customText="Please try again. If you continue experiencing issues, please contact us."
            retry={retry}
            goBack={goBack}
          />
        </Frame>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}

interface ScreenLayoutProps {
  navigation: NavigationProp<ParamListBase>;
  children: ReactElement;
}

/** The `layout` of screens that open over the first one of an app: whoever finds one broken can leave it. */
export function keepErrorInScreen({ navigation, children }: ScreenLayoutProps) {
  return <ScreenBoundary goBack={() => navigation.goBack()}>{children}</ScreenBoundary>;
}

import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ComponentType, Fragment, type PropsWithChildren, type ReactElement } from 'react';
import { Platform } from 'react-native';
import { ErrorBoundary, PauseLoading } from '@/core';
import { DoubleTapShield } from '@/ui';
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

/**
 * The `layout` of screens that open over others: whoever finds one broken can leave it, and whoever taps twice presses
 * nothing there.
 */
export function openedScreen({ navigation, children }: ScreenLayoutProps) {
  return (
    <>
      <ScreenBoundary goBack={() => navigation.goBack()}>{children}</ScreenBoundary>
      <DoubleTapShield ms={TRANSITION_MS} />
    </>
  );
}

/** Until a screen stands, on phones. Browsers show it at once. */
const TRANSITION_MS = Platform.select({ web: undefined, default: 400 });

import { useIsFocused } from '@react-navigation/native';
import { memo, type PropsWithChildren } from 'react';

/**
 * Below another screen a board stays as it was, and is drawn again when it's back in front. Each tap in a sale would
 * draw all its cars: navigators leave the screen right below the open one at work.
 */
export function StillWhenHidden({ children }: PropsWithChildren) {
  return <Still isShown={useIsFocused()}>{children}</Still>;
}

const Still = memo(
  ({ children }: PropsWithChildren<{ isShown: boolean }>) => children,
  (_, { isShown }) => !isShown,
);

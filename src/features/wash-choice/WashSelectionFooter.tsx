import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { transparentize } from '@/common';
import { useZudTheme } from '@/core';
import { BodySm, ZudButton } from '@/ui';

interface WashSelectionFooterProps {
  buttonText: string;
  onContinue: () => unknown;
  disabled: boolean;
  loading: boolean;
  /** A message under the button. */
  helperText?: string;
}

/** Lies over the bottom edge of a list, which ends with a `WashSelectionFooterSpace`. */
export function WashSelectionFooter({
  buttonText,
  onContinue,
  disabled,
  loading,
  helperText,
}: WashSelectionFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const { colors } = useZudTheme();
  return (
    <View
      style={{
        position: 'absolute',
        bottom: 0,
        width: '100%',
        padding: 16,
        paddingBottom: bottom + 16,
        gap: 4,
        backgroundColor: transparentize(colors.white, 0.9),
      }}
    >
      <View style={{ width: '100%', maxWidth: 600, alignSelf: 'center' }}>
        <ZudButton size="lg" fullWidth label={buttonText} onPress={onContinue} disabled={disabled} loading={loading} />
      </View>
      {!!helperText && (
        <BodySm color="error" align="center" aria-live="polite">
          {helperText}
        </BodySm>
      )}
    </View>
  );
}

/** Lets the end of the list scroll clear of the footer. */
export function WashSelectionFooterSpace() {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: 100 + bottom }} />;
}

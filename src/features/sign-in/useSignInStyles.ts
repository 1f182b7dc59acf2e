import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useZudTheme } from '@/core';

/** The look that the sign-in screens share. */
export function useSignInStyles() {
  const { colors } = useZudTheme();
  const { bottom } = useSafeAreaInsets();
  const column = { width: '100%', maxWidth: 400 } as const;

  return StyleSheet.create({
    screen: { flex: 1, width: '100%', backgroundColor: colors.white },
    contentContainer: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 20, paddingBottom: 20 },
    bannerContainer: { ...column, alignItems: 'center' },
    banner: { ...column, marginVertical: 20 },
    form: column,
    emailTextContainer: { ...column, alignItems: 'center', marginVertical: 12 },
    emailText: { fontSize: 16 },
    forgotPassword: { alignSelf: 'flex-end', marginVertical: 12 },
    headerText: { fontSize: 22, textAlign: 'center', marginTop: 12 },
    subHeaderText: { fontSize: 16, textAlign: 'center', marginVertical: 12 },
    submitButton: { width: '100%' },
    needAssistance: { marginBottom: bottom },
    helperText: { fontSize: 14, color: colors.primary },
    tempPasswordText: { color: colors.error, textAlign: 'center' },
  });
}

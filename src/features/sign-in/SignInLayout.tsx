import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { EkBanner, EkKeyboardAwareScrollView, EkText } from '@/ui';
import { useSignInStyles } from './useSignInStyles';

type SignInLayoutProps = PropsWithChildren<{
  showBanner?: boolean;
  /** The tenant's own words above the form, where it has some. */
  heading?: string;
  subheading?: string;
  /** Whose account it is. */
  email?: string;
  /** Stays in sight at the lower edge. */
  support: ReactNode;
  testIDs?: Partial<Record<'scrollView' | 'banner' | 'heading' | 'subheading' | 'email', string>>;
}>;

/** A step of signing in: the tenant's logo and words, the form, and the way to support. */
export function SignInLayout({
  showBanner = true,
  heading,
  subheading,
  email,
  support,
  testIDs = {},
  children,
}: SignInLayoutProps) {
  const styles = useSignInStyles();

  return (
    <View style={styles.screen}>
      <EkKeyboardAwareScrollView testID={testIDs.scrollView} contentContainerStyle={styles.contentContainer}>
        {showBanner && (
          <View testID={testIDs.banner} style={styles.bannerContainer}>
            <EkBanner style={styles.banner} />
          </View>
        )}
        {Boolean(heading) && (
          <EkText.Bold testID={testIDs.heading} accessibilityRole="header" style={styles.headerText}>
            {heading}
          </EkText.Bold>
        )}
        {Boolean(subheading) && (
          <EkText testID={testIDs.subheading} style={styles.subHeaderText}>
            {subheading}
          </EkText>
        )}
        {Boolean(email) && (
          <View style={styles.emailTextContainer}>
            <EkText.Bold testID={testIDs.email} style={styles.emailText}>
              {email}
            </EkText.Bold>
          </View>
        )}
        {children}
      </EkKeyboardAwareScrollView>

      <View style={styles.needAssistance}>{support}</View>
    </View>
  );
}

import type { PropsWithChildren, ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import type { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { LayoutHeader, OldZudFooter, ZudKeyboardAwareScrollView } from '@/ui';

/** Puts values into one of the tenant's texts. The one below the heading is HTML. */
export type ReplaceVariables = (text: string, isHtml: boolean) => string;

type HeaderProps = {
  headerKey?: EConfigurableText;
  subheaderKey?: EConfigurableText;
  /** In place of the keyed one, also when it's empty. */
  subheaderOverride?: string;
  replaceVariables?: ReplaceVariables;
  additionalHeaderHeight?: number;
};

export type AttendantWizardLayoutProps = PropsWithChildren<HeaderProps & { footerContent?: ReactNode }>;

/** A screen of the wizard: what staff say to the customer, what they do, and the buttons for it. */
export function AttendantWizardLayout({ children, footerContent, ...header }: AttendantWizardLayoutProps) {
  return (
    <View style={styles.fill}>
      <Header {...header} />
      <View style={styles.fill}>{children}</View>
      {footerContent && <OldZudFooter>{footerContent}</OldZudFooter>}
    </View>
  );
}

/** For forms: the field that is typed in stays above the keyboard. */
export function AttendantWizardLayoutWithAvoidingView({
  children,
  footerContent,
  ...header
}: AttendantWizardLayoutProps) {
  return (
    <View style={styles.fill}>
      <ZudKeyboardAwareScrollView
        minHeight={400}
        keyboardVerticalOffset={110}
        keyboardDismissMode="on-drag"
        footer={footerContent}
      >
        <Header {...header} />
        <View style={styles.fill}>{children}</View>
      </ZudKeyboardAwareScrollView>
    </View>
  );
}

/** A tap beside the fields closes the keyboard. */
export function AttendantWizardLayoutWithTouchableWithoutFeedback(props: AttendantWizardLayoutProps) {
  return (
    <Pressable accessible={false} focusable={false} onPress={() => Keyboard.dismiss()} style={styles.fill}>
      <AttendantWizardLayout {...props} />
    </Pressable>
  );
}

export function AttendantWizardLayoutWithPadding({ children, ...layout }: AttendantWizardLayoutProps) {
  return (
    <AttendantWizardLayout {...layout}>
      <View style={styles.inset}>{children}</View>
    </AttendantWizardLayout>
  );
}

function Header({
  headerKey,
  subheaderKey,
  subheaderOverride,
  replaceVariables = keep,
  additionalHeaderHeight,
}: HeaderProps) {
  const text = useConfigurableText();
  const header = headerKey && text(headerKey);
  const subheader = subheaderOverride ?? (subheaderKey && text(subheaderKey));
  if (!header && !subheader && !additionalHeaderHeight) return null;

  return (
    <LayoutHeader
      header={header && replaceVariables(header, false)}
      subheader={subheader && replaceVariables(subheader, true)}
      additionalHeight={additionalHeaderHeight}
    />
  );
}

const keep = (text: string) => text;

const styles = StyleSheet.create({ fill: { flex: 1 }, inset: { flex: 1, paddingHorizontal: '2%' } });

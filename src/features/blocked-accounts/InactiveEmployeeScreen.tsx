import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { InactiveNotice } from './InactiveNotice';
import { withScrollViewAndBanner } from './withScrollViewAndBanner';

export function InactiveEmployeeScreenContent() {
  const text = useConfigurableText();
  const body = text(
    EConfigurableText.InactiveEmployeeAccountText,
    'Your employee account has been deactivated. Please create a new account to purchase a wash or membership.',
    'mayBeEmpty',
  );
  return (
    <InactiveNotice
      testID={TEST_IDS.InactiveEmployeeScreen_View_Ancestor}
      header={text(
        EConfigurableText.InactiveEmployeeAccountHeader,
        'Your employee account is deactivated.',
        body && 'mayBeEmpty',
      )}
      headerTestID={TEST_IDS.InactiveEmployeeScreen_EkText_Header}
      body={body}
      bodyTestID={TEST_IDS.InactiveEmployeeScreen_EkText}
    />
  );
}

export const InactiveEmployeeScreen = withScrollViewAndBanner(InactiveEmployeeScreenContent);

import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { InactiveNotice } from './InactiveNotice';
import { withScrollViewAndBanner } from './withScrollViewAndBanner';

/** For fleets. */
export function InactiveMembershipContent() {
  const text = useConfigurableText();
  const body = text(
    EConfigurableText.InactiveFleetPpwAccountText,
    'The primary account holder needs to login and reactivate the\n\t\t\tmembership.',
    'mayBeEmpty',
  );
  return (
    <InactiveNotice
      testID={TEST_IDS.InactiveMembershipScreen_View_Ancestor}
      header={text(
        EConfigurableText.InactiveFleetPpwAccountHeader,
        'Your membership is not active.',
        body && 'mayBeEmpty',
      )}
      headerTestID={TEST_IDS.InactiveMembershipScreen_EkText_Header}
      body={body}
      bodyTestID={TEST_IDS.InactiveMembershipScreen_EkText}
    />
  );
}

export const InactiveMembershipScreen = withScrollViewAndBanner(InactiveMembershipContent);

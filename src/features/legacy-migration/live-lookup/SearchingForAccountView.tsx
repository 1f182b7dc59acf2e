import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS } from '@/core';
import { ZudContainer } from '@/ui';
import { LiveLookupMessage } from './LiveLookupMessage';

interface SearchingForAccountViewProps {
  headerText?: string;
  bodyText?: string;
}

export function SearchingForAccountView({ headerText, bodyText }: SearchingForAccountViewProps) {
  return (
    <ZudContainer
      testID={TEST_IDS.LiveLookupAccountNotFoundModalSearchingForAccountView_ZudContainer}
      alignItems="center"
      gap={6}
    >
      <ActivityIndicator accessibilityLabel="Loading" size={150} />
      <LiveLookupMessage
        header={headerText || 'Please wait...'}
        body={
          bodyText ||
          'We are trying to connect with the legacy system to find this account. This may take several seconds.'
        }
      />
    </ZudContainer>
  );
}

import { use } from 'react';
import { ScrollView, View } from 'react-native';
import { EAuthScreen, SignInContext, TEST_IDS, type UserBeforeAuth } from '@/core';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import { EkText, ZudButtonWide } from '@/ui';

/** Several accounts have the verified phone number. */
export function EmailsFromPhoneList({ users }: { users: UserBeforeAuth[] }) {
  const { setAuthScreen, setUserBeforeAuth } = use(SignInContext);
  const styles = useSignInStyles();

  return (
    <View style={styles.screen}>
      <PreNavHeader
        testID={TEST_IDS.EmailFromPhoneList_PreNavHeader}
        title="Choose Account"
        backAction={() => setAuthScreen(EAuthScreen.Lookup)}
      />
      <ScrollView testID={TEST_IDS.EmailFromPhoneList_ScrollView} contentContainerStyle={styles.contentContainer}>
        <EkText testID={TEST_IDS.EmailFromPhoneList_EkText} style={styles.subHeaderText}>
          We found multiple email addresses associated with this phone number. Select an email address from the list
          below:
        </EkText>
        <View style={styles.form}>
          {users.map(user => (
            <ZudButtonWide
              key={user.email}
              testID={TEST_IDS.EmailFromPhoneList_EkButton}
              buttonType="text"
              textTransform="none"
              label={user.email}
              onPress={() => setUserBeforeAuth(user)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

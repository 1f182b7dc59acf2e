import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EmptyViewPlaceholder, ZudButtonWide } from '@/ui';

interface NoCodeAvailableProps {
  /** The wash is the customer's all the same. */
  isPaid?: boolean;
  onClosePress: () => unknown;
}

/** Stands in a code's place when the site has none left. */
export function NoCodeAvailable({ isPaid, onClosePress }: NoCodeAvailableProps) {
  const navigation = useNavigation();
  const title = useConfigurableText()(EConfigurableText.NoWashCodeErrorMessage, NO_CODES);
  // Tenants word it for all who get no code.
  const usualMessage = title === NO_CODES ? CHECK_BACK : undefined;

  return (
    <ScrollView
      alwaysBounceVertical={false}
      testID={TEST_IDS.NoCodeAvailable_View_Ancestor}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', padding: 16 }}
    >
      <EmptyViewPlaceholder brandImage={EBrandingImage.Error} title={title} message={isPaid ? PAID : usualMessage} />
      <View
        testID={TEST_IDS.NoCodeAvailable_View_BtnContainer}
        style={{ flexDirection: 'row', width: '100%', maxWidth: 400, gap: 16, marginBottom: 16 }}
      >
        {navigation.canGoBack() && (
          <View style={{ flex: 1 }}>
            <ZudButtonWide
              testID={TEST_IDS.NoCodeAvailable_EkButton_Back}
              size="sm"
              label="Back"
              onPress={() => navigation.goBack()}
            />
          </View>
        )}
        <View style={{ flex: 1 }}>
          <ZudButtonWide
            testID={TEST_IDS.NoCodeAvailable_EkButton_Close}
            size="sm"
            colorType="primary"
            label="Close"
            onPress={onClosePress}
          />
        </View>
      </View>
      <NeedAssistanceComponent />
    </ScrollView>
  );
}

const NO_CODES = 'Whoops! There are no codes available!';
const CHECK_BACK = 'We are adding new codes all the time. Check back again soon!';
const PAID = 'The wash is paid, and kept until there are new codes. It will not be charged again.';

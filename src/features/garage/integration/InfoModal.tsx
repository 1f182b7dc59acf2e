import { use } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText } from '@/core';
import { BottomSheetContext, EkText, Icon, SheetScrollView } from '@/ui';

/** Tells customers what the tag on their vehicle is. */
export function InfoModal() {
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const explanation = text(EConfigurableText.RfidTagInfoModal, 'A tag identifies your vehicle.').replace(
    '[BusinessName]',
    () => info?.name ?? '',
  );

  return (
    <View testID={TEST_IDS.IntegrationVehicleCard_View_InfoContainer} style={{ flex: 1, alignItems: 'flex-end' }}>
      <Icon
        testID={TEST_IDS.IntegrationVehicleCard_MaterialCommunityIcons_Info}
        name="information"
        size={20}
        accessibilityLabel="Information"
        onPress={() => setContentAndOpenModal(<Explanation text={explanation} />)}
      />
    </View>
  );
}

function Explanation({ text }: { text: string }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetScrollView
      testID={TEST_IDS.IntegrationVehicleCard_View_Info}
      contentContainerStyle={{ padding: 24, paddingBottom: 24 + bottom }}
    >
      <EkText testID={TEST_IDS.IntegrationVehicleCard_EkText_Info} size={16} style={{ textAlign: 'center' }}>
        {text}
      </EkText>
    </SheetScrollView>
  );
}

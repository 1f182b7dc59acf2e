import { EkLoadingScreen, TEST_IDS } from '@/core';
import { ZudContainer, ZudText } from '@/ui';

export function SearchingForVehicle() {
  return (
    <ZudContainer
      testID={TEST_IDS.AddVehicle_View_SearchingVehicleDetails}
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap={4}
    >
      <ZudContainer width={200} height={200}>
        <EkLoadingScreen testID={TEST_IDS.AddVehicleScreen_EkLoadingScreen} />
      </ZudContainer>
      <ZudText.BodyLg color="text">Searching for Vehicle Details</ZudText.BodyLg>
    </ZudContainer>
  );
}

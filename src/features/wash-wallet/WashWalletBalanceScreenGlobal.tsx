import { ScrollView, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useImpersonationModeHelpers, useZudTheme } from '@/core';
import { VehicleDetailsWithPressable } from '@/features/garage/card/VehicleDetailsWithPressable';
import type { VehicleMemberPillData } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { useGetDeviceType, ZudActionButtonList, ZudContainer, ZudDivider, ZudTabletSpacingContainer } from '@/ui';
import { useGetWashWalletSummaryCardsGlobal } from './useGetWashWalletSummaryCardsGlobal';
import { useWashWalletContext } from './WashWalletContext';
import { WashWalletSummaryCard } from './WashWalletSummaryCard';

export interface WashWalletBalanceScreenProps {
  onWashTypeCardPress: (washTypeId: string) => unknown;
  onPressGetNewWash: () => unknown;
  goToPlanSignup: () => unknown;
  goToGarage: () => unknown;
  joinButtonText?: string;
  showJoinNowButton?: boolean;
  membershipPillData: VehicleMemberPillData;
  selectedVehicle?: GarageVehicle | null;
  /** In points. */
  bottomSpacingForContainer?: number;
}

/** The washes that a customer has yet to redeem, by their types, and the ways to others. */
export function WashWalletBalanceScreenGlobal({
  onWashTypeCardPress,
  onPressGetNewWash,
  goToPlanSignup,
  joinButtonText = 'Join Now',
  showJoinNowButton = false,
  bottomSpacingForContainer = 0,
  ...vehicle
}: WashWalletBalanceScreenProps) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();

  return (
    <View style={{ flex: 1, backgroundColor: colors.surface, paddingBottom: bottomSpacingForContainer }}>
      <ScrollView style={{ flex: 1 }}>
        <SelectedVehicle {...vehicle} />
        <Balance onCardPress={onWashTypeCardPress} />
      </ScrollView>
      <ZudDivider />
      <ZudTabletSpacingContainer padding={4}>
        <ZudActionButtonList
          actions={[
            {
              label: joinButtonText,
              mode: 'principal-action',
              hide: !showJoinNowButton,
              onPress: goToPlanSignup,
            },
            {
              label: text(EConfigurableText.RemoteWashUnredeemedWashesButton, 'Get a New Wash'),
              mode: 'secondary-action-outlined',
              onPress: onPressGetNewWash,
            },
          ]}
        />
      </ZudTabletSpacingContainer>
    </View>
  );
}

type SelectedVehicleProps = Pick<WashWalletBalanceScreenProps, 'selectedVehicle' | 'membershipPillData' | 'goToGarage'>;

function SelectedVehicle({ selectedVehicle, membershipPillData, goToGarage }: SelectedVehicleProps) {
  const guestVehicle = useGuestVehicle();
  const { isGuestMode } = useImpersonationModeHelpers();
  return (
    <VehicleDetailsWithPressable
      garageVehicle={selectedVehicle ?? guestVehicle}
      membershipPillData={membershipPillData}
      perspective="ThreeQuarterFull"
      // A guest has no other vehicles.
      {...(!isGuestMode && { actionIcon: 'swap-horizontal-circle', actionText: 'SWAP', onPress: goToGarage })}
    />
  );
}

function Balance({ onCardPress }: { onCardPress: (washTypeId: string) => unknown }) {
  const { washWalletBalanceByWashType, washWalletBalanceLoading } = useWashWalletContext();
  const getSummaryCards = useGetWashWalletSummaryCardsGlobal();
  const { isTablet } = useGetDeviceType();
  const cards = getSummaryCards(washWalletBalanceByWashType, onCardPress);
  const numColumns = isTablet && cards.length > 1 ? 2 : 1;

  return (
    <ZudContainer padding={4} gap={4} columnsConfig={{ numColumns, forceRespectColumns: true }}>
      {washWalletBalanceLoading && <ActivityIndicator size={50} accessibilityLabel="Loading" />}
      {cards.map(card => (
        <WashWalletSummaryCard key={card.washTypeId} {...card} />
      ))}
    </ZudContainer>
  );
}

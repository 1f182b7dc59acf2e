import { useState } from 'react';
import { FlatList } from 'react-native-gesture-handler';
import type { SessionCorrectionProps } from '@/attendant/corrections/SessionCorrectionProps';
import { useListStyle } from '@/attendant/corrections/useListStyle';
import { MemberSearchResult } from '@/attendant/lookup/results/MemberSearchResult';
import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { useTunnelSessionCorrectionApi } from '@/core';
import { useAction, ZudActionButton, ZudContainer, ZudLoadingIndicator, ZudPressableCard, ZudText } from '@/ui';
import { useVehiclePages } from './useVehiclePages';
import { VehicleDetailsCorrectCustomerModal } from './VehicleDetailsCorrectCustomerModal';

interface SelectVehicleProps extends Omit<SessionCorrectionProps, 'tunnelSessionVehicleData'> {
  selectedUser: UserLookupResult;
  onClickAddNewVehicle: () => void;
}

/** In which of their vehicles the customer has come. */
export function EditCustomerDetailsSelectVehicle({
  selectedUser,
  tunnelSessionId,
  onClickAddNewVehicle,
  onTransactionFinished,
}: SelectVehicleProps) {
  const { post } = useTunnelSessionCorrectionApi();
  const { garageVehicles, vehiclesLoading, fetchNextPage } = useVehiclePages();
  const [chosen, setChosen] = useState<number | null>();
  const listStyle = useListStyle();

  const own = garageVehicles.filter(({ id }) => id !== null);
  // They have come in the one by which they were found. Of several others staff choose.
  const foundBy = own.find(({ id }) => id === selectedUser.vehicle_id);
  const supposed = foundBy ?? (own.length > 1 ? undefined : garageVehicles[0]);
  const vehicleId = chosen === undefined ? supposed?.id : chosen;

  const confirm = useAction(async () => {
    await post('correct-user-and-vehicle', { tunnelSessionId, userId: selectedUser.external_id__c, vehicleId });
    await onTransactionFinished();
  }, 'Something went wrong. Please try again.');

  return (
    <ZudContainer gap={4} flexShrink={1}>
      <FlatList
        style={listStyle}
        contentContainerStyle={{ gap: 12, padding: 8 }}
        data={garageVehicles}
        keyExtractor={({ id }) => String(id)}
        initialNumToRender={5}
        maxToRenderPerBatch={5}
        onEndReachedThreshold={0.1}
        onEndReached={fetchNextPage}
        ListHeaderComponent={
          <ZudContainer gap={3}>
            <MemberSearchResult member={selectedUser} hideOnClickArrow />
            {garageVehicles.length > 0 && <ZudText.CaptionMd color="text">Select Vehicle</ZudText.CaptionMd>}
          </ZudContainer>
        }
        renderItem={({ item }) => (
          <ZudPressableCard
            padding={0}
            showBadge={false}
            isSelected={item.id === vehicleId}
            disabled={confirm.isBusy}
            onPress={() => setChosen(item.id)}
          >
            <ZudContainer flex={1}>
              <VehicleDetailsCorrectCustomerModal garageVehicle={item} />
            </ZudContainer>
          </ZudPressableCard>
        )}
        ListFooterComponent={
          vehiclesLoading ? (
            <ZudLoadingIndicator size="lg" />
          ) : garageVehicles.length ? null : (
            <ZudText.CaptionMd color="text" align="center">
              No vehicles found
            </ZudText.CaptionMd>
          )
        }
      />
      <ZudActionButton
        label="Add New Vehicle"
        mode="secondary-action-outlined"
        disabled={confirm.isBusy}
        onPress={onClickAddNewVehicle}
      />
      <ZudActionButton
        label="Confirm"
        mode="principal-action"
        disabled={confirm.isBusy || vehicleId === undefined}
        loading={confirm.isBusy}
        onPress={() => confirm.run()}
      />
    </ZudContainer>
  );
}

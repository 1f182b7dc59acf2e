import { useState } from 'react';
import { ScrollView } from 'react-native-gesture-handler';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import {
  useAction,
  useGetDeviceType,
  ZudActionButtonList,
  ZudCard,
  ZudContainer,
  ZudDivider,
  ZudIcon,
  ZudIconButton,
  ZudImage,
  ZudPillWithText,
  ZudText,
  ZudTouchableOverlay,
} from '@/ui';

interface AddInteriorVehicleProps {
  onClose: () => void;
  /** Sells an interior service to a car that has none. */
  onPurchaseInterior: (session: TunnelSession) => void;
  /** Puts a car with an interior service on the board. */
  onSelectInteriorSessionWithActivity: (session: TunnelSession) => Promise<unknown>;
  completedExteriorSessionsWithoutInterior?: TunnelSession[];
}

/** Chooses among the cars that are washed outside. */
export function AddInteriorVehicle({
  onClose,
  onPurchaseInterior,
  onSelectInteriorSessionWithActivity,
  completedExteriorSessionsWithoutInterior: sessions = [],
}: AddInteriorVehicleProps) {
  const { isTablet, height } = useGetDeviceType();
  const [chosen, setChosen] = useState<TunnelSession>();
  const hasActivity = !!chosen?.sessionData.interiorActivityId;
  const confirm = useAction(() => {
    if (!chosen) return;
    return hasActivity ? onSelectInteriorSessionWithActivity(chosen) : onPurchaseInterior(chosen);
  });

  return (
    <ZudContainer padding={4} gap={4}>
      <ZudContainer flexDirection="row" alignItems="center" justifyContent="space-between">
        <ZudText.BodyLg fontWeight="bold" color="text" role="heading">
          Add Vehicle for Interior Service
        </ZudText.BodyLg>
        <ZudIconButton
          icon="close"
          buttonType="text"
          colorType="info"
          size="sm"
          accessibilityLabel="Close"
          onPress={onClose}
        />
      </ZudContainer>
      <ZudDivider />
      <ZudText.BodyMd color="text">Select an exterior session</ZudText.BodyMd>
      {/* Leaves room for the buttons, also on a low window. */}
      <ZudContainer height={Math.min(360, 0.45 * height)}>
        <ScrollView>
          <ZudContainer gap={2}>
            {sessions.length ? (
              sessions.map(session => (
                <Choice
                  key={session.sessionData.id}
                  session={session}
                  isChosen={session.sessionData.id === chosen?.sessionData.id}
                  onPress={() => setChosen(session)}
                />
              ))
            ) : (
              <ZudText.BodyMd color="info" align="center">
                No completed exterior sessions available.
              </ZudText.BodyMd>
            )}
          </ZudContainer>
        </ScrollView>
      </ZudContainer>
      <ZudActionButtonList
        flexDirection={isTablet ? 'row' : 'column'}
        actions={[
          { label: 'Cancel', mode: 'secondary-action-outlined', onPress: onClose },
          {
            label: hasActivity ? 'Add Vehicle' : 'Purchase Interior',
            mode: 'principal-action',
            disabled: !chosen || confirm.isBusy,
            loading: confirm.isBusy,
            onPress: () => confirm.run(),
          },
        ]}
      />
    </ZudContainer>
  );
}

interface ChoiceProps {
  session: TunnelSession;
  isChosen: boolean;
  onPress: () => void;
}

function Choice({ session: { userData, vehicleData }, isChosen, onPress }: ChoiceProps) {
  const { make, model, licensePlateState, licensePlateNumber, compressedPrimaryImage, primaryImage } = vehicleData;
  return (
    <ZudTouchableOverlay selected={isChosen} borderRadius="md" onPress={onPress}>
      <ZudCard>
        <ZudContainer flexDirection="row" alignItems="center" gap={4} padding={2}>
          <ZudContainer width={96} height={64}>
            <ZudImage uri={compressedPrimaryImage || primaryImage || undefined} />
          </ZudContainer>
          <ZudContainer flex={1} gap={1}>
            <ZudText.BodyMd fontWeight="bold" color="text">
              {userData.name || 'Guest user'}
            </ZudText.BodyMd>
            <ZudText.BodySm color="info">{[make, model].filter(Boolean).join(' ') || 'Unknown Vehicle'}</ZudText.BodySm>
            <ZudPillWithText
              text={`${licensePlateState ?? ''} ${licensePlateNumber || 'N/A'}`}
              colorType="info"
              shade="light"
              size="sm"
            />
          </ZudContainer>
          <ZudIcon icon={isChosen ? 'radiobox-marked' : 'radiobox-blank'} color="primary" size="md" />
        </ZudContainer>
      </ZudCard>
    </ZudTouchableOverlay>
  );
}

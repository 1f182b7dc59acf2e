import type { ReactNode } from 'react';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { ZudContainer, ZudIcon, ZudText, ZudTouchableOverlay } from '@/ui';

interface MultipleVehiclesAtGateContentProps {
  selectedTunnelSession: TunnelSession;
  sessionAlreadyAtGate: TunnelSession;
  /** Whether the selected one is the one that really stands there. */
  currentVehicleSelected: boolean;
  setCurrentVehicleSelected: (isCurrent: boolean) => void;
  renderSessionCard: (session: TunnelSession, isHighlighted: boolean) => ReactNode;
  laneName?: string | null;
  /** Where the other car goes. */
  preGateStatusLabel: string;
}

/** Asks which of two cars stands at a gate. */
export function MultipleVehiclesAtGateContent({
  selectedTunnelSession,
  sessionAlreadyAtGate,
  currentVehicleSelected,
  setCurrentVehicleSelected,
  renderSessionCard,
  laneName,
  preGateStatusLabel,
}: MultipleVehiclesAtGateContentProps) {
  const cars = [
    { session: selectedTunnelSession, isCurrent: true },
    { session: sessionAlreadyAtGate, isCurrent: false },
  ];

  return (
    <ZudContainer alignItems="center" gap={4}>
      <ZudIcon icon="alert" color="warning" size="lg" />
      <ZudText.BodyXl fontWeight="bold" color="text" align="center" role="heading">
        Multiple Vehicles at Gate
      </ZudText.BodyXl>
      <ZudText.BodyMd color="text" align="center">
        {`Please confirm which vehicle is currently at the gate. The unselected vehicle will be placed in ${preGateStatusLabel} status.`}
      </ZudText.BodyMd>
      <ZudContainer flexDirection="row" flexWrap="wrap" justifyContent="center" gap={4} padding={1}>
        {cars.map(({ session, isCurrent }) => {
          const isAtGate = isCurrent === currentVehicleSelected;
          return (
            <ZudContainer key={session.sessionData.id} alignItems="center" gap={2}>
              <ZudTouchableOverlay
                selected={isAtGate}
                borderRadius="md"
                padding={1}
                onPress={() => setCurrentVehicleSelected(isCurrent)}
              >
                {renderSessionCard(session, isAtGate)}
              </ZudTouchableOverlay>
              <ZudText.BodySm fontWeight="bold" color={isAtGate ? 'accent' : 'primary'}>
                {(isAtGate ? (laneName ?? '') : preGateStatusLabel).toUpperCase()}
              </ZudText.BodySm>
            </ZudContainer>
          );
        })}
      </ZudContainer>
    </ZudContainer>
  );
}

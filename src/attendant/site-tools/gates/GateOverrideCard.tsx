import { useState } from 'react';
import { useGateAttendantApi } from '@/core';
import { useGetDeviceType, ZudCard, ZudContainer, ZudSwitch, ZudText } from '@/ui';
import { GateTurnOffModal } from './GateTurnOffModal';
import { useHeldValue } from './useHeldValue';

interface GateOverrideCardProps {
  /** That of the lane, by which the server knows the gate. */
  id: string;
  active: boolean;
  open: boolean;
  gateName: string;
}

/** Takes a gate out of its automatic work and back, and moves it by hand. */
export function GateOverrideCard({ id, active, open, gateName }: GateOverrideCardProps) {
  const { isTablet } = useGetDeviceType();
  const { post } = useGateAttendantApi();
  const [shownActive, holdActive] = useHeldValue(active);
  const [shownOpen, holdOpen] = useHeldValue(open);
  const [isAsking, setIsAsking] = useState(false);

  const setIsOff = (isOff: boolean) =>
    post('set-is-off', { laneId: id, isOff }).then(() => holdActive(!isOff), switchStays);
  const setIsOpen = (isOpen: boolean) =>
    post('set-is-open', { laneId: id, isOpen }).then(() => holdOpen(isOpen), switchStays);

  const Name = isTablet ? ZudText.H4 : ZudText.H6;
  return (
    <ZudCard>
      <ZudContainer
        flexDirection={isTablet ? 'row' : 'column'}
        alignItems={isTablet ? 'center' : 'stretch'}
        gap={3}
        padding={4}
      >
        <ZudContainer flex={isTablet ? 1 : undefined}>
          <Name fontWeight="bold">{gateName}</Name>
        </ZudContainer>
        {/* On a tablet the switch that is always there keeps its place at the edge. */}
        <ZudContainer flexDirection={isTablet ? 'row' : 'column-reverse'} gap={3}>
          {shownActive && active && (
            <ZudSwitch
              accessibilityLabel={`${gateName} is up`}
              leftLabel="UP"
              leftIcon="boom-gate-up-outline"
              rightLabel="DOWN"
              rightIcon="boom-gate-outline"
              status={shownOpen}
              // There may be a car under the gate: one that is still to open is asked once more, one that is closing opens.
              onToggle={() => setIsOpen(!(open && shownOpen))}
            />
          )}
          <ZudSwitch
            accessibilityLabel={`${gateName} is on`}
            leftLabel="ON"
            rightLabel="OFF"
            status={shownActive}
            onToggle={() => (active ? setIsAsking(true) : setIsOff(false))}
          />
        </ZudContainer>
      </ZudContainer>
      <GateTurnOffModal
        visible={isAsking}
        setVisible={setIsAsking}
        gateName={gateName}
        // Always off, though the gate may have gone off by itself while the question was open.
        onConfirm={() => setIsOff(true)}
      />
    </ZudCard>
  );
}

function switchStays() {
  // Reported by the request.
}

import { useZudTheme } from '@/core';
import { getReadableColorKey, ZudText } from '@/ui';

type VehicleDetailsInfoProps = {
  make?: string | null;
  carName?: string | null;
  licensePlateState?: string | null;
  licensePlateNumber?: string | null;
  selected?: boolean;
};

export function VehicleDetailsInfo({
  make,
  carName,
  licensePlateState,
  licensePlateNumber,
  selected = false,
}: VehicleDetailsInfoProps) {
  const { colors } = useZudTheme();
  return (
    <>
      {make ? (
        <ZudText.P_Old textTransform="uppercase" color={selected ? getReadableColorKey(colors, 'accentDark') : 'info'}>
          {showName(make)}
        </ZudText.P_Old>
      ) : null}
      <ZudText.H2_Old color="black">{showName(carName)}</ZudText.H2_Old>
      <ZudText.P_Old textTransform="uppercase" fontWeight="light" color="info">
        {licensePlateState} {licensePlateNumber}
      </ZudText.P_Old>
    </>
  );
}

/** The vehicle data writes "undefined" for a name that it doesn't have. */
function showName(name: string | null | undefined) {
  return name === 'undefined' ? 'Unknown' : name;
}

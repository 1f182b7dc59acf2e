import type { ReactNode } from 'react';
import { getUserTypePillStyles } from '@/attendant/boards/cards/getUserTypePillStyles';
import type { EUserType } from '@/attendant/sessions/sessionUserType';
import { useGetDeviceType, ZudContainer, ZudPillWithText, ZudText } from '@/ui';

export interface TunnelSessionListRowHeaderProps {
  name: string;
  /** Marks that some car of the row is of this kind. */
  laneUserTypeStatus?: EUserType;
  actions?: ReactNode;
}

export function TunnelSessionListRowHeader({ name, laneUserTypeStatus, actions }: TunnelSessionListRowHeaderProps) {
  const { isTablet } = useGetDeviceType();
  const { pillColor, pillText, iconLeft } = getUserTypePillStyles(laneUserTypeStatus);

  return (
    <ZudContainer
      flexDirection={isTablet ? 'row' : 'column-reverse'}
      justifyContent="space-between"
      alignItems={isTablet ? 'center' : undefined}
      gap={2}
    >
      <ZudContainer flexDirection="row" alignItems="center" gap={2}>
        <ZudText.BodyLg fontWeight="bold" color="text" role="heading">
          {name}
        </ZudText.BodyLg>
        {laneUserTypeStatus && (
          <ZudPillWithText
            text={pillText.toUpperCase()}
            iconLeft={iconLeft}
            colorType={pillColor}
            shade="medium"
            size="sm"
            rounded
          />
        )}
      </ZudContainer>
      {actions && (
        <ZudContainer
          flexDirection="row"
          flexWrap="wrap"
          justifyContent="flex-end"
          alignItems="center"
          alignSelf="flex-end"
          gap={2}
        >
          {actions}
        </ZudContainer>
      )}
    </ZudContainer>
  );
}

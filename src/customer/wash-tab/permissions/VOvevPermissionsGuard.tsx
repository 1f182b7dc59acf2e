import { type PropsWithChildren, useState } from 'react';
import { ECodeType } from '@/common';
import { EkLoadingScreen, ErrorUtility, useOnChange, useOnReturn } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { cameraPermission } from '@/sdk/camera';
import { Permissions } from './Permissions';

/** Where the customer scans the gate, a wash without a camera would be paid for and never begin. */
export function VOvevPermissionsGuard({ children }: PropsWithChildren) {
  const { currentLocation } = useLocationContext();
  const scansGate = currentLocation?.code_type__c === ECodeType.ScanCode;
  const [answer, setAnswer] = useState<{ granted: boolean; canAskAgain: boolean }>();

  const keep = (ask: typeof cameraPermission.get) =>
    ErrorUtility.watchError(async () =>
      setAnswer({ granted: (await ask()) === 'granted', canAskAgain: await cameraPermission.canBeAsked() }),
    );
  const look = () => {
    // What can't be read counts as refused, and can be tried again.
    if (scansGate) keep(cameraPermission.get).catch(() => setAnswer(NOT_GRANTED));
  };
  useOnChange(look, [scansGate]);
  useOnReturn(look);

  // At all sites alike: else the washes would start over when a phone takes itself for off the site.
  const permission = scansGate ? answer : NOT_NEEDED;
  if (!permission) return <EkLoadingScreen />;
  return (
    <Permissions type="camera" {...permission} handleRequiresPermissions={() => keep(cameraPermission.request)}>
      {children}
    </Permissions>
  );
}

const NOT_GRANTED = { granted: false, canAskAgain: false };
const NOT_NEEDED = { granted: true, canAskAgain: false };

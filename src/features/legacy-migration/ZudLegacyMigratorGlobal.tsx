import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EConfigurableText, EErrorId, escapeHtml, type PlatformError } from '@/common';
import { ApiUtility, ErrorUtility, useBrandingContext, useConfigurableText, useModal, useOnChange } from '@/core';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { EkRichText } from '@/ui';

interface ZudLegacyMigratorProps {
  /** A refusal is an answer too: see `ApiUtility.isError`. */
  handleMigration: (locationId: string) => Promise<unknown>;
  onSuccess: () => void;
  onError: () => void;
}

/**
 * Moves the memberships of someone whom the server knows from the earlier point-of-sale system, once. It draws nothing:
 * the app's modal tells how it goes.
 */
export function ZudLegacyMigratorGlobal({ handleMigration, onSuccess, onError }: ZudLegacyMigratorProps) {
  const { closest_location_external_id: locationId, loadingLocation } = useClosestLocation();
  const { showLoadingWithText, showError, actionComplete, close } = useModal();
  const text = useConfigurableText();
  const describeFailure = useDescribeFailure();
  const isTakingTooLong = useIsTakingTooLong();
  const hasBegun = useRef(false);

  const showWait = useEffectEvent(() =>
    showLoadingWithText(
      text(EConfigurableText.ZudLegacyMigrationLoadingMessage, 'We are migrating your accounts, please wait...'),
    ),
  );
  const endWait = useEffectEvent(() => {
    // A migration that has begun tells how it ended, wherever the user is by then.
    if (!hasBegun.current) close();
  });
  useEffect(() => {
    showWait();
    return () => endWait();
  }, []);

  const fail = (message: Parameters<typeof showError>[0]) => {
    showError(message);
    onError();
  };

  const migrate = async () => {
    if (!locationId) return fail('We cannot find a location. Please contact support');

    const { isMigrated, error } = await getOutcome(handleMigration(locationId));
    if (!isMigrated) return fail(describeFailure(error));
    actionComplete({
      successTextTitle: text(EConfigurableText.ZudLegacyMigrationSuccessMessage, "You're all set!"),
      successTextButton: 'Continue',
      successAction() {
        onSuccess();
        close();
      },
    });
  };

  const isReady = !loadingLocation || isTakingTooLong;
  useOnChange(() => {
    if (!isReady || hasBegun.current) return;
    hasBegun.current = true;
    migrate();
  }, [isReady]);

  return null;
}

/** The sites load at the same time as this begins. */
function useIsTakingTooLong() {
  const [isTakingTooLong, setIsTakingTooLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTakingTooLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isTakingTooLong;
}

const PATIENCE_MS = 10_000;

async function getOutcome(migration: Promise<unknown>): Promise<{ isMigrated: boolean; error?: PlatformError }> {
  try {
    const answer = await migration;
    return ApiUtility.isError(answer) ? { isMigrated: false, error: answer.known } : { isMigrated: true };
  } catch (error) {
    ErrorUtility.captureError(error);
    return { isMigrated: false };
  }
}

/** Which memberships could not be moved, where the server says so. */
function useDescribeFailure() {
  const text = useConfigurableText();
  const { info } = useBrandingContext();

  return (error?: PlatformError) => {
    if (error?.id !== EErrorId.MigrationZudLegacyMigrationFailureToMigrate) {
      return 'Something went wrong while migrating your accounts, please contact support.';
    }
    const message = text(EConfigurableText.ZudLegacyMigrationErrorMessage, 'Something went wrong!')
      .replace('[BusinessName]', () => info?.name || 'Zud')
      .replace('[Plans]', () => `<br><ul>${getFailedPlans(error.data).map(writePlan).join('')}</ul>`);
    return <EkRichText html={message} />;
  };
}

interface FailedPlan {
  licensePlateState?: string | null;
  licensePlateNumber?: string | null;
  rfid?: string | null;
}

function getFailedPlans(data: Record<string, unknown> = {}) {
  return Array.isArray(data.errorData) ? (data.errorData as FailedPlan[]) : [];
}

const writePlan = ({ licensePlateState, licensePlateNumber, rfid }: FailedPlan) =>
  `<li>${escapeHtml(`${licensePlateState ?? ''} ${licensePlateNumber ?? ''}; ${rfid ?? ''}`)}</li>`;

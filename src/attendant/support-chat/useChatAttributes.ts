import { use } from 'react';
import { AuthContext, ErrorUtility, useOnChange } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useCurrentLocationIntegration } from '@/features/locations/useCurrentLocationIntegration';
import { IntercomService } from '@/features/support-chat/IntercomService';
import { getHighestPermissionLevel } from './getHighestPermissionLevel';
import type { ChatError } from './IntercomContext';
import { tryTo } from './signInToChat';

/** Keeps support informed of the staff member's role and site, for as long as the chat listens. */
export function useChatAttributes(isReady: boolean, onError: (error: ChatError) => void) {
  const { userPermissions } = use(AuthContext);
  const { currentPosIntegrationKey, legacyPosIntegrationKey } = useCurrentLocationIntegration();
  const { currentLocation: site } = useLocationContext();

  const tell = async (customAttributes: Record<string, string>, what: string, error: ChatError) => {
    if (!isReady) return;
    try {
      await IntercomService.updateUser({ customAttributes });
    } catch (failure) {
      ErrorUtility.captureError(`Intercom: Failed to update ${what}`, { extra: { error: failure } });
      onError(error);
    }
  };

  useOnChange(() => {
    if (isReady) tryTo('manage notifications', () => IntercomService.setInAppMessageVisibility(false));
  }, [isReady]);

  const permissions = userPermissions?.join(',') ?? '';
  useOnChange(() => {
    const attributes = {
      user_role: getHighestPermissionLevel(userPermissions),
      permissions,
      last_permission_update: new Date().toISOString(),
    };
    tell(attributes, 'user permissions', { message: 'Failed to update support chat info', action: 'permissions' });
  }, [isReady, permissions]);

  useOnChange(() => {
    const attributes = {
      pos_integration: currentPosIntegrationKey ?? legacyPosIntegrationKey ?? 'unknown',
      last_pos_update: new Date().toISOString(),
    };
    tell(attributes, 'POS integration', { message: 'Failed to update support chat info', action: 'pos' });
  }, [isReady, currentPosIntegrationKey, legacyPosIntegrationKey]);

  useOnChange(() => {
    if (!site) return;
    const attributes = {
      location: site.internal_name__c || 'unknown',
      location_id: site.external_id__c || 'unknown',
      location_city: site.city__c || 'unknown',
      location_state: site.state__c || 'unknown',
      last_location_update: new Date().toISOString(),
    };
    tell(attributes, 'location data', { message: 'Failed to update support chat location', action: 'location' });
  }, [isReady, site?.external_id__c]);
}

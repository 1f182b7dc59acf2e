import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { EGateStatusId } from '@/common';
import { EkLoadingScreen } from '@/core';
import { KeptSiteProvider } from '@/features/locations/KeptSiteProvider';
import { EkErrorModal, withProviders } from '@/ui';
import { GateOverrideCard } from './GateOverrideCard';
import { useGetGateStatusesWithSignalR } from './useGetGateStatusesWithSignalR';

/** Moves the gates of the site by hand. */
export const GateOverridesScreen = withProviders(KeptSiteProvider)(() => {
  const navigation = useNavigation();
  const { gatesWithStatuses, loading, error } = useGetGateStatusesWithSignalR();

  if (error) return <EkErrorModal visible message="Oops, something went wrong" onDismiss={() => navigation.goBack()} />;
  if (loading) return <EkLoadingScreen />;
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      {gatesWithStatuses.map(({ id, status, display_name, name }) => (
        <GateOverrideCard
          key={id}
          id={id}
          active={status !== EGateStatusId.Off}
          open={status === EGateStatusId.Open}
          gateName={display_name || name || ''}
        />
      ))}
    </ScrollView>
  );
});

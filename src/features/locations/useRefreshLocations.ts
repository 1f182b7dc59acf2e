import { useState } from 'react';
import { useRefreshEffect } from '@/ui';
import { useLocationContext } from './LocationContext';

/** Reloads the sites, also whenever the user pulls to refresh the page that this is part of. */
export function useRefreshLocations() {
  const { refreshLocations, loadingLocations } = useLocationContext();
  const [refreshing, setRefreshing] = useState(false);

  const handleRefreshLocations = async () => {
    setRefreshing(true);
    await refreshLocations();
    setRefreshing(false);
  };
  useRefreshEffect(handleRefreshLocations);

  return { handleRefreshLocations, refreshing, loadingLocations };
}

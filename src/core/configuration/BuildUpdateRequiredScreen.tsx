import { EEndpointType } from '@/common';
import { environment } from '@/core/environment/environment';
import { PauseLoading } from '@/core/loading/PauseLoading';
import { ApiUtility } from '@/core/requests/ApiUtility';
import { EHttpMethod } from '@/core/requests/EHttpMethod';
import { useFetchData } from '@/core/state/useFetchData';
import { urlScheme } from '@/sdk/app-information';
import { openWebBrowserAsync } from './openWebBrowserAsync';
import { StartUpScreen } from './StartUpScreen';

/** Sends the user to the store. There is no way past it. */
export function BuildUpdateRequiredScreen() {
  const { data: storeLink, loading, retry } = useFetchData(getStoreLink);
  const { updateRequired } = environment.screens;

  if (loading) return <PauseLoading />;
  if (!storeLink) {
    return (
      <StartUpScreen
        header={updateRequired.header}
        body="Something went wrong. Please try again or contact customer support if the issue persists."
        button="Retry"
        onPress={() => retry()}
      />
    );
  }

  const openStore = () => {
    openWebBrowserAsync(storeLink).catch(() => {
      // Reported, and the button is still there.
    });
  };
  return <StartUpScreen {...updateRequired} onPress={openStore} />;
}

async function getStoreLink() {
  const answer = await ApiUtility.send<{ onelinkUrl?: string } | undefined>(
    EHttpMethod.Post,
    EEndpointType.Anonymous,
    'branding/get-onelink-url',
    { body: { mobileAppId: urlScheme } },
  );
  return answer?.onelinkUrl;
}

import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { EkLoadingScreen, useFetchData } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';

/** The screen of a route knows how to leave it. */
interface ScreenProps {
  navigation?: NavigationProp<ParamListBase>;
}

type Screens = Record<string, ComponentType<ScreenProps>>;

/** The start has enough to do until then. */
const FETCH_AFTER_MS = 1000;

/**
 * Screens that a browser fetches once the start is done, or sooner when one of them is opened. They can be named and
 * drawn at once: until their code is there, they show a loader.
 */
export function loadLater<Later extends object>(fetchCode: () => Promise<Later>) {
  let loaded: Screens | undefined;
  const load = async () => {
    loaded ??= (await fetchCode()) as Screens;
    return loaded;
  };
  // Whoever opens one tries again, and hears of a failure.
  setTimeout(() => load().catch(() => {}), FETCH_AFTER_MS);

  // Each keeps its identity: another component in its place would start the screen afresh.
  return new Proxy<Screens>(
    {},
    {
      get(screens, name: string) {
        screens[name] ??= loaded?.[name] ?? (props => <LaterScreen load={load} name={name} screenProps={props} />);
        return screens[name];
      },
    },
  ) as Later;
}

interface LaterScreenProps {
  load: () => Promise<Screens>;
  name: string;
  screenProps: ScreenProps;
}

function LaterScreen({ load, name, screenProps }: LaterScreenProps) {
  const { data, isError, retry } = useFetchData(load, { followsAccount: false });
  const Screen = data?.[name];
  const { navigation } = screenProps;

  if (isError) {
    // The screen may cover the tabs, and the way back with them.
    const goBack = navigation?.canGoBack() ? () => navigation.goBack() : undefined;
    return <SomethingWentWrongScreen retry={() => retry()} goBack={goBack} />;
  }
  return Screen ? <Screen {...screenProps} /> : <EkLoadingScreen />;
}

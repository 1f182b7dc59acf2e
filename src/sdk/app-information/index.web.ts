import Constants from 'expo-constants';

const scheme = Constants.expoConfig?.scheme;

export const urlScheme = (Array.isArray(scheme) ? scheme[0] : scheme) ?? '';

/** Nothing is installed in a browser: the link scheme and the configured version stand in. */
export const applicationId = urlScheme;
export const nativeBuildVersion = Constants.expoConfig?.version ?? '';

/** The name of the build's project at the services that build the app and push to it. */
export const appSlug = Constants.expoConfig?.slug ?? '';

/** As people know the app. */
export const appName = Constants.expoConfig?.name ?? 'ZUD';

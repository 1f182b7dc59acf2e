import * as Application from 'expo-application';
import Constants from 'expo-constants';

/** The id under which the app is installed: the package name on Android, the bundle id on iOS. */
export const applicationId = Application.applicationId ?? '';

/** The version of the installed build, such as "1.4.2". An update over the air doesn't change it. */
export const nativeBuildVersion = Application.nativeApplicationVersion ?? '';

const scheme = Constants.expoConfig?.scheme;

/** What the app's own links begin with. The platform also tells the apps of one tenant apart by it. */
export const urlScheme = (Array.isArray(scheme) ? scheme[0] : scheme) ?? '';

/** The name of the build's project at the services that build the app and push to it. */
export const appSlug = Constants.expoConfig?.slug ?? '';

/** As people know the app. */
export const appName = Constants.expoConfig?.name ?? 'ZUD';

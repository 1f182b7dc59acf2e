import defaultLoader from '@assets/images/loader.json';
import type { ImageSourcePropType } from 'react-native';

const icon: ImageSourcePropType = require('@tenant/images/icon.png');
const splashScreen: ImageSourcePropType = require('@tenant/images/splash.png');

/** The pictures that are there before any branding is loaded. */
export const buildImages = { icon, splashScreen, defaultLoader };

import type { ImageSourcePropType } from 'react-native';
import type { AnimationDocument } from '@/sdk/animation';

const icon: ImageSourcePropType = require('@tenant/images/icon.png');
const splashScreen: ImageSourcePropType = require('@tenant/images/splash.png');
const defaultLoader: AnimationDocument = require('@tenant/images/loader.json');

/** The pictures that are there before any branding is loaded. */
export const buildImages = { icon, splashScreen, defaultLoader };

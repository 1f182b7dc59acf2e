import { Asset } from 'expo-asset';

export const getAssetAddress = (image: number) => Asset.fromModule(image).uri;

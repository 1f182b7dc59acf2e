import { useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { PhotoCameraProps } from './CameraProps';

/** The browser serves development and tests: its camera always sees the same licence plate. */
export function PhotoCamera({ ref }: PhotoCameraProps) {
  const [picture] = useState(drawLicensePlate);
  useImperativeHandle(ref, () => ({ takePhoto: async () => ({ path: picture, dataUrl: picture }) }));

  return <Image source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />;
}

function drawLicensePlate() {
  const canvas = document.createElement('canvas');
  canvas.width = 640;
  canvas.height = 480;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser has no canvas to draw on');

  context.fillStyle = '#455a64';
  context.fillRect(0, 0, 640, 480);
  context.fillStyle = 'white';
  context.fillRect(170, 185, 300, 110);
  context.fillStyle = '#1a237e';
  context.font = 'bold 64px sans-serif';
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillText('ABC 123', 320, 242);
  return canvas.toDataURL('image/jpeg');
}

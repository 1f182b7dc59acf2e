import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import Pad from 'signature_pad';
import type { SignaturePadProps } from './SignaturePadProps';

export function SignaturePad({
  ref,
  backgroundImage,
  description,
  onConfirm,
  onStrokeBegin,
  onStrokeEnd,
}: SignaturePadProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const pad = useRef<Pad>(null);

  useImperativeHandle(ref, () => ({
    confirm: () => {
      if (canvas.current && pad.current && !pad.current.isEmpty()) onConfirm(trim(canvas.current, pad.current));
    },
    clear: () => pad.current?.clear(),
  }));

  const begin = useEffectEvent(() => onStrokeBegin?.());
  const end = useEffectEvent(() => onStrokeEnd?.());
  useEffect(() => {
    const element = canvas.current;
    if (!element) return;
    const drawn = new Pad(element);
    pad.current = drawn;
    drawn.addEventListener('beginStroke', () => begin());
    drawn.addEventListener('endStroke', () => end());

    const sizes = new ResizeObserver(() => {
      element.width = element.clientWidth;
      element.height = element.clientHeight;
      // A canvas loses its picture with its size.
      drawn.redraw();
    });
    sizes.observe(element);
    return () => {
      sizes.disconnect();
      drawn.off();
    };
  }, []);

  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={description}
      style={{
        width: '100%',
        height: '100%',
        touchAction: 'none',
        background: `white url(${backgroundImage}) 0 0 / 100% 100%`,
      }}
    />
  );
}

function trim(canvas: HTMLCanvasElement, pad: Pad) {
  const points = pad.toData().flatMap(stroke => stroke.points);
  const left = Math.min(...points.map(({ x }) => x)) - pad.maxWidth;
  const top = Math.min(...points.map(({ y }) => y)) - pad.maxWidth;

  const trimmed = document.createElement('canvas');
  trimmed.width = Math.max(...points.map(({ x }) => x)) + pad.maxWidth - left;
  trimmed.height = Math.max(...points.map(({ y }) => y)) + pad.maxWidth - top;
  trimmed.getContext('2d')?.drawImage(canvas, -left, -top);
  return trimmed.toDataURL();
}

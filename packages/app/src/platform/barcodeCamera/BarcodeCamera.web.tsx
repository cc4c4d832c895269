/*
 * Shows the camera's picture in a video element and searches it for barcodes again and again. The
 * effect opens the camera once; `open` starts the first `look`, and each look schedules the next.
 * The cleanup shares `isOff`, `timer` and `stream` with them, so it can end the loop at any point.
 */
import { BarcodeDetector, prepareZXingModule, type BarcodeFormat } from 'barcode-detector/ponyfill';
import { useEffect, useEffectEvent, useRef } from 'react';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';
import type { BarcodeCamera as Component } from './types';

// by default the library loads this file from another company's server
prepareZXingModule({ overrides: { locateFile: () => reader } });

const formats: BarcodeFormat[] = ['ean_13', 'ean_8', 'upc_a', 'upc_e', 'code_128'];
/**
 * In milliseconds, counted from the end of one look, so a slow detection never overlaps with the
 * next.
 */
const pause = 200;

/**
 * Written for the app, because expo-camera's view leaves the camera on if the customer leaves before it has started.
 */
export const BarcodeCamera: Component = ({ onRead }) => {
  const picture = useRef<HTMLVideoElement>(null);
  // Calls the latest `onRead` without being a dependency of the effect, so a new function from the
  // parent doesn't reopen the camera.
  const tell = useEffectEvent(onRead);

  useEffect(() => {
    const video = picture.current!;
    const detector = new BarcodeDetector({ formats });
    let timer: ReturnType<typeof setTimeout>;
    let stream: MediaStream | undefined;
    let isOff = false;

    async function look() {
      // The width is 0 until the video has a picture. A failed detection counts as no codes, which
      // keeps the loop going.
      const seen = video.videoWidth ? await detector.detect(video).catch(() => []) : [];
      // Without this check, a detection that ends after the cleanup would set a new timer that
      // nobody clears.
      if (isOff) return;
      for (const { rawValue } of seen) tell(rawValue);
      timer = setTimeout(look, pause);
    }
    async function open() {
      stream = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: 'environment', width: { ideal: 1280 } },
      });
      // The cleanup ran before there was a stream, so its own `close` had nothing to stop.
      if (isOff) return close();
      video.srcObject = stream;
      await look();
    }
    const close = () => stream?.getTracks().forEach((track) => track.stop());
    open().catch((error) => console.warn('no camera:', error));

    return () => {
      isOff = true;
      clearTimeout(timer);
      close();
    };
  }, []);

  return <video ref={picture} autoPlay muted playsInline style={fill} />;
};

const fill = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;

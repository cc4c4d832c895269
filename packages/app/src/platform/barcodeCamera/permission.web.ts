import type { AskPermission } from './types';

/** A browser asks when the camera is opened. One without a camera refuses nothing: a code can still be typed. */
export const askForCamera: AskPermission = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch (error) {
    return (error as Error).name !== 'NotAllowedError';
  }
};

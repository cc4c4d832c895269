import type { AskPermission } from './types';

/**
 * The browser asks the customer when the camera is opened. Without a camera the answer is still true, because the
 * customer can type the code.
 */
export const askForCamera: AskPermission = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch (error) {
    return (error as Error).name !== 'NotAllowedError';
  }
};

/*
 * Asks for the phone's camera by handing expo-camera's functions for reading and requesting the
 * permission to `askFor`.
 */
import { Camera } from 'expo-camera';
import { askFor } from '../permissions';
import type { AskPermission } from './types';

export const askForCamera: AskPermission = () =>
  askFor([{ read: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync }]);

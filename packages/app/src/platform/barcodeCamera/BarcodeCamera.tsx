import { CameraView, type BarcodeType } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { BarcodeCamera as Component } from './types';

/** What stands on the packs of a shop. */
const barcodeTypes: BarcodeType[] = ['ean13', 'ean8', 'upc_a', 'upc_e', 'code128'];

/** What the camera at the phone's back sees. */
export const BarcodeCamera: Component = ({ onRead }) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    barcodeScannerSettings={{ barcodeTypes }}
    onBarcodeScanned={({ data }) => onRead(data)}
  />
);

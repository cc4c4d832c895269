import { CameraView, type BarcodeType } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { BarcodeCamera as Component } from './types';

/** The barcode types on a shop's packages. */
const barcodeTypes: BarcodeType[] = ['ean13', 'ean8', 'upc_a', 'upc_e', 'code128'];

/** Shows the picture of the phone's back camera. */
export const BarcodeCamera: Component = ({ onRead }) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    barcodeScannerSettings={{ barcodeTypes }}
    onBarcodeScanned={({ data }) => onRead(data)}
  />
);

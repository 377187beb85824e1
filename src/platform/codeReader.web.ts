import { Asset } from 'expo-asset';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/** Some browsers read no codes. What stands in for them would fetch a part of itself from a foreign host. */
export async function prepareCodeReader(): Promise<void> {
  if ('BarcodeDetector' in globalThis) return;
  const { setZXingModuleOverrides } = await import('barcode-detector');
  setZXingModuleOverrides({ locateFile: () => Asset.fromModule(reader).uri });
}

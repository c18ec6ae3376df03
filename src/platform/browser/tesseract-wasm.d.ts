/** The package doesn't export its own types. */
declare module 'tesseract-wasm' {
  export interface OCREngine {
    loadModel(model: ArrayBuffer): void;
    loadImage(image: ImageBitmap): void;
    getTextBoxes(unit: 'line' | 'word'): { text: string }[];
    clearImage(): void;
  }
  export function createOCREngine(options: { wasmBinary: ArrayBuffer }): Promise<OCREngine>;
}

import model from '@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz';
import { createOCREngine, type OCREngine } from 'tesseract-wasm';
import program from 'tesseract-wasm/dist/tesseract-core.wasm';

/** Enough to read a card that fills the photo. */
const WIDTH = 1400;

let enginePromise: Promise<OCREngine> | undefined;

async function unpack({ body }: Response): Promise<ArrayBuffer> {
  return new Response(body?.pipeThrough(new DecompressionStream('gzip'))).arrayBuffer();
}

/** Served with the app, and only loaded when a text has to be read. */
async function loadEngine(): Promise<OCREngine> {
  const [wasmBinary, trainedModel] = await Promise.all([
    fetch(program).then((response) => response.arrayBuffer()),
    fetch(model).then(unpack),
  ]);
  const engine = await createOCREngine({ wasmBinary });
  engine.loadModel(trainedModel);
  return engine;
}

/** Reads the lines of text in an image, inside the browser. */
export async function recogniseText(uri: string): Promise<string[]> {
  enginePromise ??= loadEngine();
  const engine = await enginePromise.catch((error) => {
    enginePromise = undefined;
    throw error;
  });
  const picture = await (await fetch(uri)).blob();
  engine.loadImage(await createImageBitmap(picture, { resizeWidth: WIDTH }));
  try {
    return engine.getTextBoxes('line').map(({ text }) => text.trim());
  } finally {
    engine.clearImage();
  }
}

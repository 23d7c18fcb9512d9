import type { Locator } from '@playwright/test';
import { AztecCodeReader, BinaryBitmap, HybridBinarizer, RGBLuminanceSource } from '@zxing/library';

const MARGIN = 6;

/** Reads an Aztec code as a gate does: from a picture of the screen. */
export async function scan(code: Locator) {
  await code.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await code.boundingBox())!;
  const picture = await code.page().screenshot({
    clip: { x: x - MARGIN, y: y - MARGIN, width: width + 2 * MARGIN, height: height + 2 * MARGIN },
  });

  const grey = await code.page().evaluate(
    async bytes => {
      const image = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
      const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
      canvas.drawImage(image, 0, 0);
      const { data } = canvas.getImageData(0, 0, image.width, image.height);
      return { width: image.width, pixels: [...data].filter((_, index) => index % 4 === 1) };
    },
    [...picture],
  );

  const pixels = Uint8ClampedArray.from(grey.pixels);
  const source = new RGBLuminanceSource(pixels, grey.width, pixels.length / grey.width);
  return new AztecCodeReader().decode(new BinaryBitmap(new HybridBinarizer(source))).getText();
}

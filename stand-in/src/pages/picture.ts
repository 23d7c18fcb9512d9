import { crc32, deflateSync } from 'node:zlib';

/** "#rrggbb" or "#rrggbbaa". */
export type Colour = `#${string}`;

/** A few shapes, painted in order on a transparent background. */
export class Picture {
  private readonly pixels: Uint8ClampedArray;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.pixels = new Uint8ClampedArray(width * height * 4);
  }

  fill(colour: Colour) {
    return this.box(0, 0, this.width, this.height, colour);
  }

  circle(x: number, y: number, radius: number, colour: Colour) {
    return this.box(x - radius, y - radius, 2 * radius, 2 * radius, colour, radius);
  }

  box(left: number, top: number, width: number, height: number, colour: Colour, radius = 0) {
    const [red = 0, green = 0, blue = 0, alpha = 255] = Buffer.from(colour.slice(1), 'hex');
    const right = Math.min(left + width, this.width);
    const bottom = Math.min(top + height, this.height);

    for (let y = Math.max(0, Math.floor(top)); y < bottom; y++) {
      for (let x = Math.max(0, Math.floor(left)); x < right; x++) {
        // How far the pixel lies outside the box without its rounded rim. The edge is smooth.
        const across = Math.max(0, Math.abs(x + 0.5 - left - width / 2) - width / 2 + radius);
        const down = Math.max(0, Math.abs(y + 0.5 - top - height / 2) - height / 2 + radius);
        const cover = radius ? Math.min(1, radius + 0.5 - Math.hypot(across, down)) : 1;
        if (cover > 0) this.paint(x, y, [red, green, blue], (cover * alpha) / 255);
      }
    }
    return this;
  }

  /** As the response of a page. */
  png() {
    const header = Buffer.from([...uint32(this.width), ...uint32(this.height), 8, 6, 0, 0, 0]);
    const rowLength = this.width * 4;
    // Each row begins with a 0: no filter.
    const rows = Buffer.alloc((rowLength + 1) * this.height);
    for (let y = 0; y < this.height; y++)
      rows.set(this.pixels.subarray(y * rowLength, (y + 1) * rowLength), y * (rowLength + 1) + 1);

    const file = Buffer.concat([
      Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
      chunk('IHDR', header),
      chunk('IDAT', deflateSync(rows)),
      chunk('IEND', Buffer.alloc(0)),
    ]);
    return new Response(file, {
      headers: { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=3600' },
    });
  }

  private paint(x: number, y: number, channels: number[], opacity: number) {
    const { pixels } = this;
    const at = (y * this.width + x) * 4;
    const below = ((pixels[at + 3] ?? 0) / 255) * (1 - opacity);
    channels.forEach((value, channel) => {
      pixels[at + channel] =
        (value * opacity + (pixels[at + channel] ?? 0) * below) / (opacity + below);
    });
    pixels[at + 3] = (opacity + below) * 255;
  }
}

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([uint32(data.length), content, uint32(crc32(content))]);
}

function uint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

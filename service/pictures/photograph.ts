import {createHash} from 'node:crypto';
import sharp from 'sharp';

/** Made pictures by their drawing, whichever world asks for them. */
const made = new Map<string, Promise<Buffer>>();
const MOST_MADE = 3000;

/** The file that the real service would send: JPEG, or PNG for a shape that has no background. */
export async function photograph(svg: string, type: 'jpeg' | 'png' = 'jpeg'): Promise<Response> {
  const name = createHash('sha1').update(svg).digest('base64');
  if (made.size === MOST_MADE) made.clear();
  const file = made.get(name) ?? sharp(Buffer.from(svg)).toFormat(type).toBuffer();
  made.set(name, file);
  return new Response(new Uint8Array(await file), {
    headers: {'Content-Type': `image/${type}`, 'Cache-Control': 'public, max-age=86400'},
  });
}

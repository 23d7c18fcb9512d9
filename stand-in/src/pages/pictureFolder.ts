import type { Call, Page } from '../frame/operation';
import type { Picture } from './picture';

/** Serves drawings under "/sales/img". Each is drawn when it is first asked for. */
export const pictureFolder = <Name extends string>(
  folder: string,
  drawings: Record<Name, () => Picture>,
) => ({
  addressOf: ({ origin }: Call, name: Name) => `${origin}/sales/img/${folder}/${name}.png`,

  pages: Object.entries<() => Picture>(drawings).map(([name, draw]): Page => {
    let picture: Picture | undefined;
    return { route: `GET /img/${folder}/${name}.png`, show: () => (picture ??= draw()).png() };
  }),
});

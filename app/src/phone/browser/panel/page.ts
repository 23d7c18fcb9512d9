import { element } from '../element';

/** A part of the panel. `refresh` brings it up to date with the calls and the settings. */
export type PanelPart = { content: Node[]; refresh?(): void };

export const heading = (title: string) => element('h3', {}, title);

export const row = (...children: Node[]) => element('div', { className: 'row' }, ...children);

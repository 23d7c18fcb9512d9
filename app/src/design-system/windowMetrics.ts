import { appWindow } from '../phone/window/appWindow';

/** As they were at the start: they follow no rotation. */
export const { width, height } = appWindow.size();

/** A length and no proportion: the width, to one decimal. */
export const ratio = Number(width.toFixed(1));

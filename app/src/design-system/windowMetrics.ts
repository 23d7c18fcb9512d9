import { appWindow } from '#app/phone/window/appWindow';

/** Measured at startup: they do not follow a rotation. */
export const { width, height } = appWindow.size();

/** Despite its name, this is the width, to one decimal. */
export const ratio = Number(width.toFixed(1));

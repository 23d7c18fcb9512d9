import { width } from '#app/design-system/windowMetrics';

/** The smallest phones, on which the form's fields must save room. */
export const isNarrowWindow = width < 360;

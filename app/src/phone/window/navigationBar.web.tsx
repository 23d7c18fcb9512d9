import type { PropsWithChildren } from 'react';

/** A browser draws no bar over the page. */
export const AboveNavigationBar = ({ children }: PropsWithChildren) => children;

export const PACKAGE_BASIC = 'Basique';
export const PACKAGE_NEXT = 'NEXT';

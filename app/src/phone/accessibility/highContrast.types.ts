export type AccessibilityContrast = { isHighContrastEnabled(): Promise<boolean> };

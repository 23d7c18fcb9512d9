export type Attribution = {
  create(config: {
    appToken: string;
    environment: 'production' | 'sandbox';
    coppaCompliant: boolean;
    playStoreKidsApp: boolean;
  }): void;
  trackEvent(event: {
    token: string;
    parameters: Record<string, string>;
    revenue?: { amount: number; currency: string };
  }): void;
};

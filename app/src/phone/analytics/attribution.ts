import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust';
import type { Attribution } from './attribution.types';

export const attribution: Attribution = {
  create({ appToken, environment, coppaCompliant, playStoreKidsApp }) {
    const config = new AdjustConfig(appToken, environment);
    if (coppaCompliant) config.enableCoppaCompliance();
    if (playStoreKidsApp) config.enablePlayStoreKidsCompliance();
    Adjust.initSdk(config);
  },

  trackEvent({ token, parameters, revenue }) {
    const event = new AdjustEvent(token);
    for (const [name, value] of Object.entries(parameters)) event.addCallbackParameter(name, value);
    if (revenue) event.setRevenue(revenue.amount, revenue.currency);
    Adjust.trackEvent(event);
  },
};

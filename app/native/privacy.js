// What the analytics, attribution and push services get, by Apple's names, and for what purpose.
const COLLECTED = {
  CoarseLocation: ['Analytics'], // derived from the network address
  DeviceID: ['Analytics', 'DeveloperAdvertising'],
  EmailAddress: ['Analytics', 'DeveloperAdvertising'], // hashed, which counts as well
  Name: ['DeveloperAdvertising', 'ProductPersonalization'],
  OtherDataTypes: ['Analytics'], // the year of birth
  ProductInteraction: ['Analytics', 'DeveloperAdvertising'],
  PurchaseHistory: ['Analytics', 'DeveloperAdvertising'],
  SearchHistory: ['Analytics', 'DeveloperAdvertising'],
  UserID: ['Analytics', 'DeveloperAdvertising'],
};

// The attribution service links these to the advertisement that brought the traveller.
const TRACKED = ['DeviceID', 'ProductInteraction', 'PurchaseHistory', 'SearchHistory'];

const privacyManifests = {
  NSPrivacyTracking: true,
  // iOS blocks these until the traveller allows tracking. Until then the service uses others.
  NSPrivacyTrackingDomains: ['consent.adjust.com', 'consent.adjust.io'],
  NSPrivacyCollectedDataTypes: Object.entries(COLLECTED).map(([type, purposes]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: TRACKED.includes(type),
    NSPrivacyCollectedDataTypePurposes: purposes.map(
      purpose => `NSPrivacyCollectedDataTypePurpose${purpose}`,
    ),
  })),
};

module.exports = config => ({ ...config, ios: { ...config.ios, privacyManifests } });

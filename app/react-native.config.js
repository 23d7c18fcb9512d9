// The push package has no constructor without arguments, which is what autolinking calls by default.
const android = { packageInstance: 'new RNBatchPackage(getApplication())' };

module.exports = {
  dependencies: { '@batch.com/react-native-plugin': { platforms: { android } } },
};

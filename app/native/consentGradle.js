const { withProjectBuildGradle } = require('expo/config-plugins');
const edit = require('./edit');

const FIRST_PLUGIN = 'apply plugin: "expo-root-project"';

const MISSING_PROPERTY = `project(':react-native-onetrust-cmp').tasks.withType(JavaCompile).configureEach { task ->
  task.ext.destinationDir = task.destinationDirectory
}`;

// The consent package's build script reads `destinationDir`, which Gradle 9 has removed. This gives
// the property back to that package alone, before the plugins start to evaluate the packages.
module.exports = config =>
  withProjectBuildGradle(config, gradle => edit(gradle, FIRST_PLUGIN, `${MISSING_PROPERTY}\n\n$&`));

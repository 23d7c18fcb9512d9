// A resolver for unit tests: in `phone/`, the browser's form of a module replaces the phone's.
const { existsSync } = require('node:fs');
const resolve = require(require('jest-expo/jest-preset').resolver);

// The browser's forms of these need a real page.
const keepsPhoneForm = /phone.(drawing|panel|window.(browserPage|navigationBar))\b/;

module.exports = (name, options) => {
  const file = resolve(name, options);
  if (!/app.src.phone\b/.test(file) || keepsPhoneForm.test(file)) return file;
  const browserForm = file.replace(/\.tsx?$/, '.web$&');
  return existsSync(browserForm) ? browserForm : file;
};

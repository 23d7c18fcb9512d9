// The only module that imports this heavy library. Its other entries refuse some valid numbers.
export {
  AsYouType,
  getCountries,
  getCountryCallingCode,
  isValidPhoneNumber,
} from 'libphonenumber-js/min';

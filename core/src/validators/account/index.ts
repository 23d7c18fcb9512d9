export {
  authentication,
  forgottenPassword,
  importBooking,
  mailVarnConnect,
  varnConnectCguApprovals,
} from './access';
export { userFavouriteJourneys, userFavouriteOrigin, userFavouritePassengers } from './favourites';
export { setPassword } from './password';
export { updateUserInformation } from './profile';
export { favouriteHostedField, savedCreditCard, userFavouriteCreditCard } from './savedCards';

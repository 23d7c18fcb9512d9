export { CentredBallsLoader as Loader } from '#app/design-system/loaders/BallsLoader';

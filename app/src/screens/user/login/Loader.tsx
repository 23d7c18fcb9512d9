export { CentredBallsLoader as Loader } from '../../../design-system/loaders/BallsLoader';

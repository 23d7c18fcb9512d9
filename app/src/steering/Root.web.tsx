import { App } from '../navigation/App';
import { Steering } from './Steering';

export function Root() {
  return (
    <App>
      <Steering />
    </App>
  );
}

import { App } from '#app/navigation/App';
import { Steering } from './Steering';

export function Root() {
  return (
    <App>
      <Steering />
    </App>
  );
}

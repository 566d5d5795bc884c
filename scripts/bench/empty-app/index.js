import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that an app of this kind can be: the floor under the figures of the real one. */
const App = () => <Text>Ready</Text>;

registerRootComponent(App);

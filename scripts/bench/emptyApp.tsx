import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What an app costs that does nothing: the measure for the start of ours. */
registerRootComponent(() => <Text>Nothing</Text>);

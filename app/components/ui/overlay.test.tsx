import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {Overlay, OverlayHost} from './overlay';

const Stack = createStackNavigator();
const app = createNavigationContainerRef<{Episode: undefined; Show: undefined}>();

function Episode() {
  const [isOpen, setIsOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <Overlay label="Options" onBack={() => setIsOpen(false)}>
      <Text>Options</Text>
    </Overlay>
  );
}

test('a sheet disappears when a link or a message opens another screen', () => {
  render(
    <OverlayHost>
      <NavigationContainer ref={app}>
        <Stack.Navigator>
          <Stack.Screen name="Episode" component={Episode} />
          <Stack.Screen name="Show">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </OverlayHost>,
  );
  expect(screen.getByText('Options')).toBeTruthy();
  act(() => app.navigate('Show'));
  expect(screen.queryByText('Options')).toBeNull();
});

import {useNavigation} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ScaleTouchable} from '#/app/components/ui/scaleTouchable';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {StoreProvider} from '#/app/store';
import {MainNavigatorContainer} from './MainNavigatorContainer';
import {OnboardingContainer} from './OnboardingContainer';

jest.mock('./LazyScreen', () => ({LazyScreen: MockPage}));

const mockPress = jest.fn();

/** Every page has the same in the same place. */
function MockPage() {
  const navigation = useNavigation();
  function press() {
    mockPress();
    navigation.navigate('LoginPage');
  }
  return (
    <>
      <OpacityTouchable label="Button" onPress={press} />
      <ScaleTouchable label="Card" onPress={press}>
        {null}
      </ScaleTouchable>
    </>
  );
}

test.each([
  ['in the tabs', MainNavigatorContainer],
  ['in the first run', OnboardingContainer],
])('a double tap that opens a page presses nothing there %s', (_, Container) => {
  mockPress.mockClear();
  jest.useFakeTimers();
  render(<Container />, {wrapper: StoreProvider});
  const tap = (label: string, timestamp: number) =>
    fireEvent.press(screen.getAllByLabelText(label).at(-1) as never, {
      nativeEvent: {timestamp, pageX: 20, pageY: 300},
    });
  tap('Card', 5000);
  tap('Card', 5200);
  tap('Button', 5400);
  expect(mockPress).toHaveBeenCalledTimes(1);
});

import {useNavigation} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {SwitchControl} from '#/app/components/ui/filterRow';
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
      <SwitchControl label="Switch" checked={false} onPress={mockPress} />
    </>
  );
}

test.each([
  ['Card', 'in the tabs', MainNavigatorContainer],
  ['To watch', 'in the tabs, of visitors', MainNavigatorContainer],
  ['Button', 'in the first run', OnboardingContainer],
])('a double tap on "%s" %s presses nothing on the page that it opens', (opener, _, Container) => {
  jest.useFakeTimers();
  render(<Container />, {wrapper: StoreProvider});
  function tap(label: string, timestamp: number) {
    const control = screen.getAllByLabelText(label).at(-1) as ReturnType<typeof screen.getByLabelText>;
    const touch = {nativeEvent: {timestamp, pageX: 20, pageY: 300}};
    if (label !== 'Switch') return fireEvent.press(control, touch);
    fireEvent(control, 'startShouldSetResponderCapture', touch);
    fireEvent(control, 'valueChange', true);
  }
  tap(opener, 5000);
  mockPress.mockClear();
  for (const label of ['Button', 'Card', 'Switch']) tap(label, 5200);
  expect(mockPress).not.toHaveBeenCalled();
  tap('Switch', 6000);
  expect(mockPress).toHaveBeenCalledTimes(1);
});

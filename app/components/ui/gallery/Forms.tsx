/*
 * Draws sample forms for the gallery, with made-up values and no sign-in of their own. The error
 * text and the chosen country live in the state of `Forms` and go back down through `fields`, so
 * each change reaches the form as new props. A submit of the first form clears the error, waits
 * and then sets one, which shows the waiting and the failed state in turn. The second form only
 * waits, and `NetflixLogin` is drawn without props.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {NetflixLogin} from '#/app/modules/settings/NetflixLogin';
import {platformKind} from '#/app/platform/kind';
import {Colors} from '#/app/theme/colors';
import {TextBody} from '#/app/theme/typography';
import {Form} from '../form';
import {HeaderModal} from '../headers';
import {OpacityTouchable} from '../touchable';
import {Section} from './Section';

/**
 * Resolves after 2000 ms and doesn't reject, so it can serve directly as an `onSubmit` that takes
 * a while and succeeds.
 */
const takeTime = () => new Promise(resolve => setTimeout(resolve, 2000));
const nothing = () => {};

export function Forms() {
  const [country, setCountry] = useState('France');
  // Undefined means that there is no message. The text belongs to the `login` field alone.
  const [error, setError] = useState<string>();
  return (
    <>
      <Section title="HeaderModal, Form" file="headers, form">
        <View style={{backgroundColor: Colors.navBar}}>
          <HeaderModal title="Log in" rightTitle="Help" onRight={nothing} />
          <Form
            style={{padding: 20}}
            fields={{
              login: {label: 'Username', kind: 'username', error},
              password: {
                label: 'Password',
                kind: 'password',
                end: (
                  <OpacityTouchable label="Reset?" onPress={nothing}>
                    <TextBody color={platformKind === 'ios' ? Colors.darkNavBar : Colors.text}>
                      Reset?
                    </TextBody>
                  </OpacityTouchable>
                ),
              },
              country: {
                label: 'Land des gewöhnlichen Aufenthalts',
                defaultValue: country,
                // Swaps between two values instead of opening a picker: the first call turns
                // France into Belgique, the next one turns it back.
                withPicker: () => setCountry(country === 'France' ? 'Belgique' : 'France'),
              },
            }}
            title="LOG IN"
            onSubmit={async () => {
              // Without this, a second submit would keep showing the message of the first one
              // during the wait.
              setError(undefined);
              await takeTime();
              // The failure is told through state only: the promise of `onSubmit` resolves here as
              // after a success.
              setError('This name is unknown.');
            }}
          />
        </View>
      </Section>
      <Section title="Form isDark" file="form">
        <Form
          isDark
          fields={{
            old: {label: 'Current password', kind: 'password', defaultValue: 'secret'},
            new: {label: 'New password', kind: 'newPassword'},
          }}
          title="CHANGE YOUR PASSWORD"
          onSubmit={takeTime}
        />
      </Section>
      <Section title="NetflixLogin" file="modules/settings">
        <NetflixLogin />
      </Section>
    </>
  );
}

/*
 * Builds a sign-up form from the fields its caller names, so that one component can serve several
 * steps. Earlier input comes back as default values, and the service's refusal code becomes an
 * error under the field it concerns. Values reach onSubmit only after a password, if one is asked
 * for, has passed isStrong.
 */
import {type FieldProps, Form} from '#/app/components/ui/form';
import {getCountryNames, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {signUpTitles} from '#/app/session/reportFailure';
import {useSelector} from '#/app/store';
import {errorCodes} from '#/sdk/core/errors';

export type Field = 'login' | 'password' | 'email' | 'country';

interface AccountFormProps {
  fields: readonly Field[];
  typed: Partial<Record<Field, string>>;
  /** The service's reason for refusing what was typed. */
  refusal?: number;
  onCountry: () => void;
  onSubmit: (values: Partial<Record<Field, string>>) => void;
}

export function AccountForm({fields, typed, refusal, onCountry, onSubmit}: AccountFormProps) {
  const country = useSelector(({filters}) => filters.profile.FILTER_PROFILE_COUNTRY);
  // Gives a text only if the code belongs to the field and has a title in signUpTitles. With
  // loginTaken the user name shows an error and the mail address none.
  const errorFor = (...codes: number[]) => {
    const title = refusal !== undefined && codes.includes(refusal) && signUpTitles[refusal];
    return title ? getString(title) : undefined;
  };
  const all: Record<Field, FieldProps> = {
    login: {
      label: getString('Register.username.placeholder'),
      kind: 'username',
      defaultValue: typed.login,
      error: errorFor(errorCodes.invalidLogin, errorCodes.invalidNewLogin, errorCodes.loginTaken),
    },
    password: {
      label: getString('Settings.password.placeholder'),
      kind: 'newPassword',
      defaultValue: typed.password,
    },
    email: {
      label: getString('Settings.email.placeholder'),
      kind: 'email',
      defaultValue: typed.email,
      error: errorFor(errorCodes.invalidEmail, errorCodes.emailTaken),
    },
    country: {
      label: getString('Settings.lang.country'),
      defaultValue: getCountryNames()[country.toUpperCase()],
      withPicker: onCountry,
    },
  };
  return (
    <Form
      fields={Object.fromEntries(fields.map(name => [name, all[name]])) as typeof all}
      title={getString('Register.title2').toUpperCase()}
      onCheckPassword={isStrong}
      onSubmit={async values => {
        // A form without a password field skips the check, which would otherwise fail for want of
        // a value.
        if (!fields.includes('password') || isStrong(values.password)) onSubmit(values);
      }}
    />
  );
}

/** If not, says what is missing. */
function isStrong(password: string) {
  // Each lookahead demands one kind of character, in whatever place: "Abcdef1!" passes with
  // exactly eight, "Abcdefg1" fails for lack of a special character.
  const isSafe = /^(?=.*\d)(?=.*[!@#$%^&*])(?=.*[a-z])(?=.*[A-Z]).{8,}$/.test(password);
  if (!isSafe) showAlert({title: getString('Modal.password.validate.regex')});
  return isSafe;
}

import {useState} from 'react';
import {changeAccount} from '#/app/session/session';
import {useSelector} from '#/app/store';
import {ProfileModal, ProfileTitle} from './AccountPicker';

/** The signed-in member's name. With several accounts on the device, a touch leads to the others. */
export function AccountTitle({login, isLarge}: {login: string; isLarge?: boolean}) {
  const accounts = useSelector(state => state.accounts);
  const current = useSelector(state => state.user.token);
  const [isOpen, setIsOpen] = useState(false);
  /** Has the tick until the app restarts. */
  const [chosen, setChosen] = useState<string>();
  function change(token: string) {
    if (token === current) return setIsOpen(false);
    setChosen(token);
    void changeAccount(token);
  }
  const hasOthers = Object.keys(accounts).length > 1;
  return (
    <>
      <ProfileTitle
        login={login}
        onPickerPressed={hasOthers ? () => setIsOpen(true) : undefined}
        isLarge={isLarge}
      />
      <ProfileModal
        isOpen={isOpen}
        accounts={accounts}
        current={chosen ?? current}
        onClosePicker={() => setIsOpen(false)}
        onChangeAccount={change}
      />
    </>
  );
}

import {showAlert} from '#/app/platform/alert';

interface Question {
  title: string;
  message?: string;
  /** The buttons. */
  no: string;
  yes: string;
}

/** Asks the member to confirm something. Resolves with whether they said yes. */
export const confirm = ({no, yes, ...question}: Question) =>
  new Promise<boolean>(resolve =>
    showAlert({
      ...question,
      buttons: [
        {text: no, style: 'cancel', onPress: () => resolve(false)},
        {text: yes, onPress: () => resolve(true)},
      ],
    }),
  );

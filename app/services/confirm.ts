import {showAlert} from '#/app/platform/alert';

interface Question {
  title: string;
  message?: string;
  /** The buttons. */
  no: string;
  yes: string;
  /** Something is lost by a yes. */
  isDestructive?: boolean;
}

/** Asks the member to confirm something. Resolves with whether they said yes. */
export const confirm = ({no, yes, isDestructive, ...question}: Question) =>
  new Promise<boolean>(resolve =>
    showAlert({
      ...question,
      buttons: [
        {text: no, style: 'cancel', onPress: () => resolve(false)},
        {text: yes, style: isDestructive ? 'destructive' : 'default', onPress: () => resolve(true)},
      ],
    }),
  );

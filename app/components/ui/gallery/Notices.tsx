/*
 * Brings up the toasts, sheets and alerts of the kit from plain buttons. Toasts and alerts are
 * started by a call and need no state here. The sheets are elements at the end of `Notices`
 * instead: a button puts a name in `open`, the sheet compared with that name opens, and `close`
 * clears it. Most choices answer with a toast, to show which handler ran.
 */
import {useState} from 'react';
import {showAlert} from '#/app/platform/alert';
import {BottomActionSheet, type SheetAction} from '../actionSheet';
import {ButtonStandard} from '../buttons';
import {PhotoSheet} from '../photoSheet';
import {Sheet} from '../sheet';
import {showToast, withSpinner} from '../toast';
import {Section} from './Section';

const nothing = () => {};
/**
 * Returns a handler and shows nothing yet, so `say('Watched')` fits straight into `onPress`. Where
 * the text is known only at the time of the call, as with a typed year, the result is called at
 * once: `say(typed)()`.
 */
const say = (text: string) => () => showToast({text});

/**
 * An entry has either an `onPress` or, like 'Report', `items` of its own with a `description`.
 * 'Something else' has neither, which shows that a handler may be left out.
 */
const actions: SheetAction[] = [
  {name: 'Mark as watched', icon: 'eye', onPress: say('Watched')},
  {name: 'Share', icon: 'share', onPress: say('Shared')},
  {
    name: 'Report',
    icon: 'flag',
    description: 'What is wrong with it?',
    items: [{name: 'A spoiler', onPress: say('Reported')}, {name: 'Something else'}],
  },
  {name: 'Remove from my shows', icon: 'trash', destructive: true, onPress: say('Removed')},
];
/**
 * Thirty entries with only a name, to see how the sheet copes with a long list. The numbers run
 * from 'Entry 1' to 'Entry 30', so no name occurs twice.
 */
const many = Array.from({length: 30}, (_, index) => ({name: `Entry ${index + 1}`}));

export function Notices() {
  // One value for four sheets, so at most one of them is open; undefined means none. A new sheet
  // needs its name in this type, a button that sets it and an element that compares with it.
  const [open, setOpen] = useState<'actions' | 'many' | 'photo' | 'dark'>();
  const close = () => setOpen(undefined);
  // The sheets stay mounted and are told by `isOpen` whether to show. Rendering them only while
  // open would remove them before they could react to being closed.
  return (
    <>
      <Section title="showToast, withSpinner" file="toast">
        <ButtonStandard title="Text" onPress={say('The show has been archived')} />
        <ButtonStandard title="Done" onPress={() => showToast({type: 'check'})} />
        <ButtonStandard
          title="Done, with a text"
          onPress={() => showToast({type: 'check', text: 'Comment sent'})}
        />
        <ButtonStandard
          title="Spinner"
          onPress={() => withSpinner(new Promise(resolve => setTimeout(resolve, 2000)))}
        />
      </Section>
      <Section title="BottomActionSheet, PhotoSheet, Sheet" file="actionSheet, photoSheet, sheet">
        <ButtonStandard title="Actions" onPress={() => setOpen('actions')} />
        <ButtonStandard title="Many actions" onPress={() => setOpen('many')} />
        <ButtonStandard title="Photo" onPress={() => setOpen('photo')} />
        <ButtonStandard title="Dark sheet" onPress={() => setOpen('dark')} />
      </Section>
      <Section title="showAlert" file="platform/alert">
        <ButtonStandard
          title="One button"
          onPress={() =>
            showAlert({
              title: 'Thank you!',
              message: 'You will receive an email to confirm your account.',
            })
          }
        />
        <ButtonStandard
          title="Question"
          onPress={() =>
            showAlert({
              title: 'Delete this comment?',
              message: 'This can’t be undone.',
              buttons: [
                {text: 'Cancel', style: 'cancel'},
                {text: 'Delete', style: 'destructive'},
              ],
            })
          }
        />
        <ButtonStandard
          title="Text"
          onPress={() =>
            showAlert({
              title: 'Enter a year',
              field: {value: '2017', keyboardType: 'numeric'},
              buttons: [
                {text: 'Cancel', style: 'cancel'},
                {text: 'OK', onPress: typed => say(typed)()},
              ],
            })
          }
        />
        <ButtonStandard
          title="Three buttons"
          onPress={() =>
            showAlert({
              title: 'What do you think about Tellvantis?',
              buttons: [{text: 'I love it!'}, {text: 'It’s nice, but…'}, {text: 'Later', style: 'cancel'}],
            })
          }
        />
      </Section>
      <BottomActionSheet
        isOpen={open === 'actions'}
        items={actions}
        description="S02E04 · The long way home"
        onClose={close}
      />
      <BottomActionSheet isOpen={open === 'many'} items={many} onClose={close} />
      <PhotoSheet isOpen={open === 'photo'} onClose={close} onPick={path => say(path)()} onRemove={nothing} />
      <Sheet isOpen={open === 'dark'} onClose={close} label="Filter seasons">
        <Sheet.Header title="Filter seasons" />
        <Sheet.Row title="From newest to oldest" onPress={nothing} selected />
        <Sheet.Row title="From oldest to newest" onPress={nothing} />
      </Sheet>
    </>
  );
}

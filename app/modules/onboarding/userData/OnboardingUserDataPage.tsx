/*
 * Collects personal answers one after another and sends them when the member leaves. What is shown
 * is the record from `useSocioDemo` with the draft's changes laid over it; every new answer goes
 * into the draft, and the rows to show are worked out from the result. In the onboarding the next
 * button sends and moves on without waiting, while from the settings it is the closing of the page
 * that sends. A refusal leaves the draft for the next visit.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {FilterRow} from '#/app/components/ui/filterRow';
import {Sheet} from '#/app/components/ui/sheet';
import {showToast} from '#/app/components/ui/toast';
import {getString} from '#/app/i18n';
import {SettingsPage, SettingsSection} from '#/app/modules/settings/SettingsPage';
import {readDraft, useDraft, type Written, writeDraft} from '#/app/services/drafts';
import type {ScreenProps} from '#/app/services/routes';
import {saveProgress} from '#/app/session/onboardingProgress';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {NextButton, NextButtonRoom} from '../NextButton';
import {type Answers, answersOf, readBirthday, recordOf} from './answers';
import {BirthdayRow} from './BirthdayRow';
import {ChildRow} from './ChildRow';
import {type QuestionName, questions} from './questions';
import {useSocioDemo} from './useSocioDemo';

/** Without a text it lasts until the app ends: the phone doesn't keep it. */
const DRAFT = 'personal data';
/**
 * Stands for "no changes" and is compared by identity, so it must stay one object that nobody
 * writes to. A new `{text: ''}` in its place would count as a change.
 */
const NOTHING: Written & Partial<Answers> = {text: ''};

/** Who the member is, as far as they like to tell. Each answer brings the next question. */
export function OnboardingUserDataPage({route, navigation}: ScreenProps<'OnboardingUserDataPage'>) {
  const {fromSettings = false} = route.params ?? {};
  // Until there is a record the page works from an empty one. Its birthday is then '' and, without
  // a draft, the birthday is the only question shown.
  const current = useSocioDemo() ?? {};
  const [changes, change] = useDraft(DRAFT, NOTHING);
  // The draft wins field by field, and its `ages` replace the whole list.
  const answers = {...answersOf(current), ...changes};
  // The question whose choices are open in the sheet; undefined keeps the sheet closed.
  const [asked, setAsked] = useState<QuestionName>();

  async function send() {
    const record = recordOf(answers);
    // `recordOf` gives an empty record as long as there is no possible birthday, even if later
    // questions have answers.
    if (changes === NOTHING || Object.keys(record).length === 0) return;
    const told = await handle('members').doPostMemberSocioDemo(record);
    // They have gone on. What they said is still there if they come back.
    if (!told) return void showToast({text: getString('Caption.change.refused')});
    void AppStore.dispatch({type: 'VISITED_MODAL', payload: {modal: 'SocioDemo'}});
    // The member may have come back and gone on.
    if (readDraft(DRAFT, NOTHING) === changes) writeDraft(DRAFT, undefined);
  }
  // Reads the answers of the latest render. A plain function caught by the effect below would keep
  // those of the first one and miss what was typed since. It does nothing in the onboarding, where
  // `next` sends.
  const leave = useEffectEvent(() => fromSettings && void send());
  // No dependencies, so that the cleanup runs when the page closes and not after each answer.
  useEffect(() => () => void leave(), []);
  function next() {
    void send();
    saveProgress('WelcomeFriendsPage');
    navigation.navigate('WelcomeFriendsPage');
  }

  // Another number of children starts their ages afresh, with one empty place for each: 3 gives
  // three times undefined, and 0 gives an empty list. Choosing the same number again clears the
  // ages too. `ages` must keep this length, as the page draws one row for each place.
  function choose(name: QuestionName, value: number) {
    change(
      name === 'hh_children' ? {hh_children: value, ages: Array(value).fill(undefined)} : {[name]: value},
    );
  }
  const questionRow = (name: QuestionName) => {
    const {title, choices} = questions[name];
    // An answer that matches none of the choices shows the prompt to choose, just as a missing one
    // does.
    const chosen = choices.find(([value]) => value === answers[name])?.[1];
    return (
      <FilterRow
        type="arrow"
        title={getString(title)}
        subTitle={getString(chosen ?? 'Onboarding.data.choose')}
        withSeparator
        onPress={() => setAsked(name)}
      />
    );
  };
  // Each of these three includes the one before, in the order in which `recordOf` stops. When
  // "14/07/1990" is shortened to "14/07/199", all later rows disappear, but their answers are kept
  // and return with a full date. `genre` holds nothing up, since it is 0 when unanswered.
  const isBorn = readBirthday(answers.birthday) !== undefined;
  const hasJob = isBorn && answers.csp !== undefined;
  const hasHome = hasJob && answers.hh_size !== undefined;
  return (
    <>
      <SettingsPage
        title={getString('Onboarding.add.data')}
        bar={
          !fromSettings && (
            <>
              <NextButtonRoom />
              <NextButton
                isShown
                hasPicks={false}
                onPress={next}
                testID="OnboardingView_addUserData_confirmButton"
              />
            </>
          )
        }
        testID="OnboardingView_addUserData"
      >
        <SettingsSection text={`${getString('Onboarding.platforms.description')}.`}>
          <BirthdayRow value={answers.birthday} onChange={birthday => change({birthday})} />
          {isBorn && questionRow('genre')}
          {isBorn && questionRow('csp')}
          {hasJob && questionRow('hh_size')}
          {hasHome && questionRow('hh_children')}
          {hasHome && answers.ages.length > 0 && (
            <FilterRow type="plain" title={getString('Onboarding.data.ages')} />
          )}
          {hasHome &&
            answers.ages.map((age, child) => (
              <ChildRow
                // biome-ignore lint/suspicious/noArrayIndexKey: children have no names
                key={child}
                child={child + 1}
                age={age}
                onChange={next =>
                  change({ages: answers.ages.map((age, other) => (other === child ? next : age))})
                }
              />
            ))}
        </SettingsSection>
        {hasHome && answers.hh_children !== undefined && (
          <SettingsSection>
            <FilterRow
              type="arrow"
              title={getString('Onboarding.data.address.desc')}
              onPress={() => navigation.navigate('AddressUpdatePage')}
            />
          </SettingsSection>
        )}
      </SettingsPage>
      <Sheet
        isOpen={asked !== undefined}
        onClose={() => setAsked(undefined)}
        label={asked ? getString(questions[asked].title) : ''}
      >
        <Sheet.Scroll>
          {asked && (
            <>
              <Sheet.Header title={getString(questions[asked].title)} />
              {questions[asked].choices.map(([value, text]) => (
                <Sheet.Row
                  key={value}
                  title={getString(text)}
                  selected={value === answers[asked]}
                  onPress={() => choose(asked, value)}
                />
              ))}
            </>
          )}
        </Sheet.Scroll>
      </Sheet>
    </>
  );
}

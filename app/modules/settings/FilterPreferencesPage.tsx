/*
 * Gathers the switches for display and behaviour, the cache, and the ways to the pages for the
 * calendar, the launch tab and the text size. The switches show the profile in the store and
 * change it through toggleOption, or through toggleSetting along with an analytics event. Emptying
 * the cache offers a restart that the member can put off, while switching the animations on
 * Android restarts the app by itself. The size of the cache is local state, taken on mount and
 * again after emptying.
 */
import {useEffect, useState} from 'react';
import {FilterRow} from '#/app/components/ui/filterRow';
import {getString, Words} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {usedBytes} from '#/app/platform/files';
import {platformKind} from '#/app/platform/kind';
import {AnalyticsService} from '#/app/services/analytics';
import {events} from '#/app/services/events';
import {useFirstWeekDay} from '#/app/services/firstWeekDay';
import {readableBytes, sentenceCase} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import {computeStorageSize, emptyCache} from '#/app/services/storage';
import {restartApp} from '#/app/session/restart';
import {useSelector} from '#/app/store';
import type {ProfileSwitch} from '#/app/store/slices/filters';
import {nameOfLaunchTab} from './FilterTabOrderPage';
import {nameOfFirstDay} from './FilterWeekDayOrderPage';
import {toggleOption, toggleSetting} from './options';
import {RestartVeil} from './RestartVeil';
import {SettingsPage, SettingsSection} from './SettingsPage';

/**
 * Files and storage added together. Both readings go through this one sum, so the size before and
 * the size after emptying can be compared.
 */
const measure = () => usedBytes() + computeStorageSize();

/** How the app looks and behaves, and what it keeps on the device. */
export function FilterPreferencesPage({navigation: {navigate}}: ScreenProps<'FilterPreferencesPage'>) {
  const profile = useSelector(({filters}) => filters.profile);
  // 0 stands both for a size not yet measured and for an empty cache. The row shows no size in
  // either case.
  const [size, setSize] = useState(0);
  // Measured after the first render, so that the page is drawn before the files are counted.
  useEffect(() => setSize(measure()), []);
  const firstDay = useFirstWeekDay();
  // Raises the veil over the page. Nothing here sets it back to false, since the restart ends the
  // page.
  const [isRestarting, setIsRestarting] = useState(false);

  async function empty() {
    // Has to be awaited before measure, which would otherwise still count what is about to go.
    await emptyCache();
    setSize(measure());
    const title = getString('Modal.settings.cache.title');
    // On iOS the alert has the words about the cache as its title and no message. Elsewhere the
    // button's words are the title, and the words about the cache move into the message. The cache
    // is empty by then in both cases, so Later puts off the restart and nothing else.
    const isIos = platformKind === 'ios';
    showAlert({
      title: isIos ? title : getString('Settings.cache.button'),
      message: isIos ? undefined : title,
      buttons: [
        {text: getString(Words.later), style: 'cancel'},
        {text: getString(Words.restart), onPress: () => restartApp()},
      ],
    });
  }
  /** A switch that says off when it is on, as its words do. */
  const toggle = (name: ProfileSwitch, event: string) => () => {
    // The same event goes out whichever way the switch turns, and before the setting changes.
    AnalyticsService.trackEvent(event, '');
    void toggleSetting(name);
  };
  // The rows' subtitles come from the functions of the pages they lead to, so a choice has the
  // same name here as there. The first day has a hook of its own and isn't read from the profile.
  return (
    <SettingsPage title={getString('Settings.preferences.title')}>
      <SettingsSection title={getString('Settings.display')}>
        <FilterRow
          type="switch"
          title={getString('Settings.special.episodes')}
          selected={profile.FILTER_PROFILE_EPISODE_SPECIALS}
          withSeparator
          onPress={() => {
            // Started first and not awaited, since the waiting is left to whoever hears the event
            // below.
            void toggleOption('FILTER_PROFILE_EPISODE_SPECIALS');
            // Which waits until the service knows of it.
            events.emit('refreshEpisodesListEvent');
          }}
        />
        <FilterRow
          type="switch"
          title={getString('Settings.global.number')}
          selected={profile.FILTER_PROFILE_EPISODE_GLOBAL}
          withSeparator
          onPress={() => toggleOption('FILTER_PROFILE_EPISODE_GLOBAL')}
        />
        <FilterRow
          type="switch"
          title={getString('Settings.rating')}
          selected={profile.FILTER_PROFILE_OPTION_NOTATION}
          onPress={() => toggleOption('FILTER_PROFILE_OPTION_NOTATION')}
        />
      </SettingsSection>

      <SettingsSection title={getString('Settings.section')}>
        <FilterRow
          type="switch"
          title={getString('Settings.autoplay.youtube')}
          selected={profile.FILTER_PROFILE_OPTION_VIDEO_AUTOPLAY}
          withSeparator
          onPress={toggle('FILTER_PROFILE_OPTION_VIDEO_AUTOPLAY', 'disableYouTubeAutoplay')}
        />
        <FilterRow
          type="switch"
          title={getString('Settings.radio')}
          selected={profile.FILTER_PROFILE_OPTION_RADIO}
          withSeparator
          onPress={toggle('FILTER_PROFILE_OPTION_RADIO', 'disableRadioAtLaunch')}
        />
        <FilterRow
          type="switch"
          title={getString('Settings.spoiler')}
          selected={profile.FILTER_PROFILE_OPTION_SPOILER}
          withSeparator
          onPress={toggle('FILTER_PROFILE_OPTION_SPOILER', 'disableSpoilerTags')}
        />
        <FilterRow
          type="plain"
          title={sentenceCase(getString('Settings.cache.button'))}
          subTitle={size > 0 ? readableBytes(size) : undefined}
          onPress={() => void empty()}
        />
      </SettingsSection>

      {platformKind === 'android' && (
        <SettingsSection title={getString('Settings.animations.title')}>
          <FilterRow
            type="switch"
            title={getString('Settings.animations.disable')}
            selected={profile.FILTER_PROFILE_OPTION_ANIMATIONS}
            withSeparator
            onPress={() => {
              // toggle only builds a handler, so the second pair of brackets is what runs it. The
              // other switches pass the handler on as it is.
              toggle('FILTER_PROFILE_OPTION_ANIMATIONS', 'disableAndroidAnimations')();
              // Every screen is built again without them, or with them.
              setIsRestarting(true);
              // The restart depends on the clock alone and not on the answer to the setting. The
              // veil stays up for these two seconds.
              setTimeout(restartApp, 2000);
            }}
          />
          <FilterRow
            type="switch"
            title={getString('Settings.animations.transitions.disable')}
            selected={profile.FILTER_PROFILE_OPTION_TRANSITIONS}
            onPress={toggle('FILTER_PROFILE_OPTION_TRANSITIONS', 'disableAndroidTransitions')}
          />
          {isRestarting && <RestartVeil title={getString(Words.restart)} />}
        </SettingsSection>
      )}

      <SettingsSection title={getString('Settings.accessibility')}>
        <FilterRow
          type="arrow"
          title={getString('Settings.calendar.option')}
          subTitle={nameOfFirstDay(firstDay)}
          withSeparator
          onPress={() => navigate('FilterWeekDayOrderPage')}
        />
        <FilterRow
          type="arrow"
          title={getString('Settings.launchTab.title')}
          subTitle={nameOfLaunchTab(profile.FILTER_TAB_ORDER)}
          withSeparator
          onPress={() => navigate('FilterTabOrderPage')}
        />
        <FilterRow
          type="arrow"
          title={getString('Settings.accessibility.size.text')}
          onPress={() => navigate('FilterAccessibilityTextSizePage')}
        />
      </SettingsSection>
    </SettingsPage>
  );
}

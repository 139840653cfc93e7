import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {MascotBubble} from '#/app/components/ui/mascotBubble';
import {PlatformChoices} from '#/app/components/ui/platforms';
import {Sheet} from '#/app/components/ui/sheet';
import {getString, Words} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {uniqueById} from '#/sdk/core/records';
import {getPlatformsServices} from '#/sdk/platforms/selectors';
import type {Platform} from '#/sdk/platforms/types';

/** Asks which of the platforms in the store the member has. Their choice only adds to what they have told before. */
export function PlatformsPicker({onClose}: {onClose: () => void}) {
  const services = uniqueById(useSelector(getPlatformsServices) ?? []);
  const [own, choose] = useState<Platform[]>();
  const chosen = own ?? services.filter(({subscribed}) => subscribed);
  function confirm() {
    for (const {id: platformId, name: platformName} of chosen) {
      AnalyticsService.trackEvent('platformAdded', `${platformId}-${platformName}`, {
        event: 'added a platform',
        params: {platformId, platformName},
      });
      void handle('platforms').doAddPlatformsService({id: platformId});
    }
    onClose();
  }
  return (
    <>
      {/* The question scrolls, too: in the phone's largest type it fills the sheet. */}
      <Sheet.Scroll>
        <View style={styles.question}>
          <MascotBubble title={getString('Platforms.reminder.text')} />
        </View>
        <View style={styles.platforms}>
          <PlatformChoices platforms={services} chosen={chosen} onChange={choose} />
        </View>
      </Sheet.Scroll>
      <View style={styles.buttons}>
        <ButtonStandard
          title={getString(Words.confirm)}
          height={44}
          backgroundColor={Colors.darkNavBar}
          disabled={chosen.length === 0}
          onPress={confirm}
        />
        <ButtonStandard
          title={getString(Words.later)}
          height={44}
          testID="PlatformsListModale_laterButton"
          onPress={() => onClose()}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // With room for the hopping mascot.
  question: {paddingVertical: 8},
  platforms: {paddingHorizontal: MARGIN},
  buttons: {gap: 10, padding: MARGIN},
});

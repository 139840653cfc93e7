import {useState} from 'react';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useEvent} from '#/app/services/events';
import {NavigationService} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {getUser} from '#/sdk/members/selectors';
import {HeaderBanner} from './HeaderBanner';

/** Asks members whose e-mail address is not confirmed to do so. Those who came with Apple have no address to confirm. */
export function ValidEmailAlert({isHidden}: {isHidden: boolean}) {
  const isAsked = useSelector(state => {
    const member = getUser(state);
    return Boolean(state.user.token) && member?.valid_email === false && !member.apple_id;
  });
  const [answer, setAnswer] = useState<'none' | 'pressed' | 'left'>('none');
  useEvent('emailNotSubmitted', () => setAnswer('left'));

  if (!isAsked || answer === 'pressed') return null;
  return (
    <HeaderBanner
      icon="envelope"
      text={getString('Settings.validEmail.banner.title')}
      color={Colors.darkNavBar}
      isHidden={isHidden}
      delay={answer === 'none' && DeviceConfig.isNormalBuild() ? 2000 : 0}
      onPress={() => {
        setAnswer('pressed');
        NavigationService.navigate('EmailUpdatePage', {validAlert: true});
      }}
    />
  );
}

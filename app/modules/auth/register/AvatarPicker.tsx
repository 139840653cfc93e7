import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {PhotoSheet} from '#/app/components/ui/photoSheet';
import {Picture} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {AppStore, useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';

const SIZE = 80;

/** The picture of somebody who has no account yet. It is sent once there is one. */
export function AvatarPicker() {
  const avatarUrl = useSelector(({user}) => user.avatarUrl);
  const [isOpen, setIsOpen] = useState(false);
  const choose = (payload: string | null) => void AppStore.dispatch({type: 'ADD_AVATAR', payload});
  return (
    <>
      <OpacityTouchable
        label={getString('ActionSheet.choose.picture')}
        onPress={() => setIsOpen(true)}
        style={styles.frame}
        testID="RegisterView_avatarButton"
      >
        {avatarUrl && <Picture source={avatarUrl} width={SIZE} height={SIZE} style={styles.picture} />}
        <Icon name="camera" size={28} />
      </OpacityTouchable>
      <PhotoSheet
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onPick={choose}
        onRemove={avatarUrl ? () => choose(null) : undefined}
      />
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    marginBottom: 1.5 * MARGIN,
    borderRadius: Corners.round,
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.pictureVeil,
    overflow: 'hidden',
  },
  picture: {position: 'absolute'},
});

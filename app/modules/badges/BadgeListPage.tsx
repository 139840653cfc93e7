import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {BadgeGrid} from './lists';

export function BadgeListPage({route: {params}}: ScreenProps<'BadgeListPage'>) {
  useHeader({title: getString('Profile.stat.badges')});
  return (
    <TLContainer>
      <BadgeGrid userId={params.userId} />
    </TLContainer>
  );
}

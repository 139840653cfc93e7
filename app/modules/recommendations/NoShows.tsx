import {EmptyState} from '#/app/components/ui/emptyState';
import {getString} from '#/app/i18n';

/** Other platforms may have some. */
export function NoShows({onBack}: {onBack: () => void}) {
  const [title = '', text] = getString('Recommendation.step2.error').split(/\n+/);
  return (
    <EmptyState
      drawing="sadShows"
      title={title}
      text={text}
      action={{title: getString('Modal.back.button'), onPress: onBack}}
    />
  );
}

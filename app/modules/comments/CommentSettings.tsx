import {useEffect, useState} from 'react';
import {FilterRow, RadioRows} from '#/app/components/ui/filterRow';
import {FilterSearchSection} from '#/app/components/ui/filterSection';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import type {Target} from '#/sdk/comments/targets';
import {useSubscription} from './Subscription';

/** Which comments come first, and whether the member hears of new ones. Both are saved at once. */
export function CommentSettings({of}: {of?: Target}) {
  const [order, setOrder] = useState(() => AppStore.getState().filters.comments.FILTER_COMMENTS_ORDER);
  useEffect(() => {
    // The tick shows first.
    const timer = setTimeout(() => {
      if (order === AppStore.getState().filters.comments.FILTER_COMMENTS_ORDER) return;
      void AppStore.dispatch({type: 'FILTER_COMMENTS_ORDER', payload: order});
    }, 100);
    return () => clearTimeout(timer);
  }, [order]);
  return (
    <>
      <FilterSearchSection title={sentenceCase(getString('Filters.sort.title'))} icon="sort" startsOpen>
        <RadioRows
          choices={[
            ['FILTER_COMMENTS_RECENT', getString('Filters.comments.date')],
            ['FILTER_COMMENTS_OLD', getString('Filters.comments.date-')],
          ]}
          selected={order}
          onSelect={setOrder}
        />
      </FilterSearchSection>
      {of && (
        <FilterSearchSection title={getString('Router.notifications.title')} icon="bell" startsOpen>
          <SubscriptionSwitch of={of} />
        </FilterSearchSection>
      )}
    </>
  );
}

function SubscriptionSwitch({of}: {of: Target}) {
  const {state, result} = useLoad(
    () => handle('comments').doFetchComments({...of, nbpp: 1}),
    [of.kind, of.id],
  );
  const {isOn, toggle} = useSubscription(of, Boolean(result?.payload.is_subscribed));
  return (
    <FilterRow
      type="switch"
      title={getString('Settings.notif.enable.text')}
      selected={isOn}
      disabled={state === 'loading'}
      onPress={() => void toggle()}
      isClear
    />
  );
}

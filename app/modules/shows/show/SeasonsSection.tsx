import {useRef, useState} from 'react';
import {BottomActionSheet} from '#/app/components/ui/actionSheet';
import {PagedStrip, type PagedStripHandle} from '#/app/components/ui/pagedStrip';
import {usePosterGrid} from '#/app/components/ui/poster';
import {TitledSection} from '#/app/components/ui/titledSection';
import {titleOf} from '#/app/services/format';
import {useOpen} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Season, Show} from '#/sdk/shows/types';
import {OrderButton} from '../../titles/OrderButton';
import {useSection} from '../../titles/TitlePage';
import {seasonActions} from '../seasonActions';
import {useMove} from '../useMove';
import {SeasonPoster} from './SeasonPoster';

interface SeasonsSectionProps {
  show: Partial<Show> & {id: number};
  /** In the order of the story. Nothing before they have come. */
  seasons: readonly Season[];
  /** The number of the one whose episodes show below. */
  selected?: number;
  /** With a `from`, only if that one is still selected. */
  onSelect: (season: number, from?: number) => void;
}

/** The seasons as posters. A touch shows the episodes of one below, and a second touch opens its page. */
export function SeasonsSection({show, seasons, selected, onSelect}: SeasonsSectionProps) {
  const {id: showId, title = '', user} = show;
  const isDescending = useSelector(({filters}) => filters.seasons.FILTER_SEASON_ORDER.endsWith('DESC'));
  const ordered = isDescending ? seasons.toReversed() : seasons;
  const {columns} = usePosterGrid();
  const strip = useRef<PagedStripHandle>(null);
  const [touched, setTouched] = useState<Season>();
  const open = useOpen();
  useSection(seasons.length, [showId], () => handle('shows').doFetchShowSeasons({showId}));

  const place = ordered.findIndex(({number}) => number === selected);
  useMove(() => {
    if (place >= 0) strip.current?.scrollToItem(place);
  }, [place]);
  if (seasons.length === 0) return null;

  /** The one before or after that of the page, in the order of the story. */
  function goOn(by: 1 | -1) {
    const next = seasons[seasons.findIndex(({number}) => number === selected) + by];
    if (next) onSelect(next.number, selected);
  }
  function visit(season: Season) {
    if (season.number !== selected) return onSelect(season.number);
    open?.('SeasonPagePage', {showId, title, currentSeason: season.number, seasonInfo: season});
  }
  return (
    <TitledSection
      title={titleOf('Feed.season.type', seasons.length)}
      count={seasons.length}
      right={<OrderButton type="seasons" />}
    >
      <PagedStrip
        ref={strip}
        data={ordered}
        keyOf={({number}) => number}
        columns={columns}
        renderItem={season => (
          <SeasonPoster
            show={show}
            season={season}
            isSelected={season.number === selected}
            onPress={() => visit(season)}
            onLongPress={user ? () => setTouched(season) : undefined}
          />
        )}
      />
      <BottomActionSheet
        isOpen={touched !== undefined}
        items={touched ? seasonActions(showId, touched, goOn) : []}
        onClose={() => setTouched(undefined)}
      />
    </TitledSection>
  );
}

import {ToCome} from '#/app/components/ui/toCome';

interface HistoryListProps {
  userId: number;
  isMainUser: boolean;
  type: 'shows' | 'movies';
}

/** What a member watched last. */
export const HistoryList = (_: HistoryListProps) => <ToCome name="HistoryList" />;

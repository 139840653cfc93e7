import {ToCome} from '#/app/components/ui/toCome';

interface ShowListProps {
  userId: number;
  isMainUser: boolean;
}

/** All shows of a member. */
export const ShowList = (_: ShowListProps) => <ToCome name="ShowList" />;

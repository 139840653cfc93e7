import {ToCome} from '#/app/components/ui/toCome';

interface MovieListProps {
  userId: number;
  isMainUser: boolean;
}

/** All movies of a member. */
export const MovieList = (_: MovieListProps) => <ToCome name="MovieList" />;

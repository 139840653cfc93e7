import {ToCome} from '#/app/components/ui/toCome';

interface StatisticsProps {
  userId: number;
  isMainUser: boolean;
}

/** What a member has watched, in numbers and pictures. */
export const Statistics = (_: StatisticsProps) => <ToCome name="Statistics" />;

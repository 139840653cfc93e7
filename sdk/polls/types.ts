export interface Poll {
  id: number;
  title: string;
  question: string | null;
  answers: {answer: string; percentage: number}[];
  total_answers: number;
  /** The member's choice, counted from 1; null until the member has answered. */
  user_answer: number | null;
  comments: number;
  active: boolean;
  video_slug?: string;
}

export interface PollsPayloads {
  FETCH_LAST_POLL: {poll: Poll};
  ANSWER_POLL: {pollId: number; answer: number; poll: Poll};
  FETCH_POLLS: {polls: Poll[]};
  FETCH_POLL: {pollId: number; poll: Poll};
}

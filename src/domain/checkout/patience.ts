import { within } from '../../platform/wait';
import type { Run } from '../../store/run';

/** After a minute without an answer, nobody knows what became of a request. */
const PATIENCE = 60_000;

/** The answer, or nothing when there is none in time; `late` hears one that comes after that. */
export function inTime<Reply>(
  { wait }: Pick<Run, 'wait'>,
  request: Promise<Reply | undefined>,
  late: (reply: Reply) => void = () => {},
): Promise<Reply | undefined> {
  let isOver = false;
  const answer = request.then(reply => {
    if (isOver && reply) late(reply);
    return reply ?? undefined;
  });
  const end = wait(PATIENCE).then(() => {
    isOver = true;
  });
  return within(end, answer);
}

import { useRef } from 'react';
import type { Outcome } from '#/core/store/area';

export type Track = <Command extends Promise<Outcome>>(command: Command) => Command;

/** Resolves once no command is running, also of those sent meanwhile, or with false if one has failed. */
async function settled(running: Set<Promise<Outcome>>): Promise<boolean> {
  const outcomes = await Promise.all(running);
  if (outcomes.some(({ error }) => error !== null)) return false;
  return running.size === 0 || settled(running);
}

/** Follows the commands that a screen's controls have sent. */
export function useCommandTracker() {
  const running = useRef(new Set<Promise<Outcome>>());
  const track: Track = (command) => {
    running.current.add(command);
    command.then(() => running.current.delete(command));
    return command;
  };
  return { track, settled: () => settled(running.current) };
}

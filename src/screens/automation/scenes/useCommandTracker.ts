import { useRef } from 'react';
import type { Outcome } from '#/core/store/area';

export type Track = <Command extends Promise<Outcome>>(command: Command) => Command;

/** Follows the commands that a screen's controls have sent. */
export function useCommandTracker() {
  const running = useRef(new Set<Promise<Outcome>>());
  const track: Track = (command) => {
    running.current.add(command);
    command.then(() => running.current.delete(command));
    return command;
  };
  /** Resolves once no command is running. False if one of those that it waited for has failed. */
  const settled = async () => (await Promise.all(running.current)).every(({ error }) => error === null);
  return { track, settled };
}

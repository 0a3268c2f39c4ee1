import { useState } from 'react';

type Input = { focus: () => void; blur: () => void };
export type ChainProps = {
  ref?: (input: Input | null) => void;
  returnKeyType?: 'next' | 'done';
  blurOnSubmit?: boolean;
  onSubmitEditing?: () => void;
};

/** The return key moves to the next field of `chain` while that one is empty; otherwise it closes the keyboard. */
export function useFieldChain<Values>(chain: readonly (keyof Values)[], values: Values) {
  const [inputs] = useState(() => new Map<keyof Values, Input | null>());
  const focus = (name: keyof Values) => inputs.get(name)?.focus();

  function chainProps(name: keyof Values): ChainProps {
    if (!chain.includes(name)) return {};
    const next = chain[chain.indexOf(name) + 1];
    const movesOn = next !== undefined && !values[next];
    return {
      ref: (input) => void inputs.set(name, input),
      returnKeyType: movesOn ? 'next' : 'done',
      blurOnSubmit: false,
      onSubmitEditing: () => (movesOn && inputs.get(next) ? focus(next) : inputs.get(name)?.blur()),
    };
  }
  return { chainProps, focus };
}

import { Children, type ComponentType, cloneElement, isValidElement, type ReactNode } from 'react';

/** A component's name, set in the code: built apps lose the names of functions. */
export const displayName = ({ type }: { type: unknown }) => (type as ComponentType | undefined)?.displayName;

/** Gives the direct children that bear one of the names what belongs to them; all others stay as they are. */
export const withParts = (children: ReactNode, given: Record<string, (at: number) => object>) =>
  Children.map(children, (child, at) => {
    const props = isValidElement(child) ? given[displayName(child) ?? ''] : undefined;
    return props && isValidElement(child) ? cloneElement(child, props(at)) : child;
  });

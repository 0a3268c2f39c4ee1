import { Children, type ComponentType, cloneElement, isValidElement, type ReactNode } from 'react';

/** An element's explicit `displayName`; function names are minified in production. */
export const displayName = ({ type }: { type: unknown }) => (type as ComponentType | undefined)?.displayName;

/** Injects props into the direct children whose `displayName` is a key of `propsByName`. */
export const withParts = (children: ReactNode, propsByName: Record<string, (index: number) => object>) =>
  Children.map(children, (child, index) => {
    const props = isValidElement(child) ? propsByName[displayName(child) ?? ''] : undefined;
    return props && isValidElement(child) ? cloneElement(child, props(index)) : child;
  });

/** Whether a direct child has this `displayName` and is not hidden by `visible={false}`. */
export const showsPart = (children: ReactNode, name: string) =>
  Children.toArray(children).some(
    (child) =>
      isValidElement<{ visible?: boolean }>(child) && displayName(child) === name && child.props.visible !== false,
  );

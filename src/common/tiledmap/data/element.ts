/**
 * An element of a map document: its attributes as texts, its children of one kind as a list under their
 * name, its own text as `__value`.
 */
export interface MapElement {
  readonly [name: string]: string | readonly MapElement[] | undefined
}

export const childrenOf = (element: MapElement | undefined, kind: string): readonly MapElement[] => {
  const children = element?.[kind]
  return Array.isArray(children) ? children : []
}

export const textOf = (element: MapElement | undefined, name: string): string | undefined => {
  const text = element?.[name]
  return typeof text === 'string' ? text : undefined
}

/** Whole numbers lose what stands behind the point; absent ones are 0. */
export const integerOf = (element: MapElement | undefined, name: string): number =>
  Number.parseInt(textOf(element, name) ?? '', 10) || 0

/** Shown unless the document says "0". */
export const isVisible = (element: MapElement): boolean => textOf(element, 'visible') !== '0'

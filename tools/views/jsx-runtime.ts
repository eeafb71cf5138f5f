import type { Children, ComponentSource, Element, Elements } from './vocabulary'

/** Turns the elements of a view source into plain records; the compiler does the rest. */
export const Fragment = 'fragment'

type Composition = (props: any) => Element
type Source = { fileName: string; lineNumber: number }

export function jsx(type: Element['type'] | Composition, props: Record<string, any>): Element {
  return typeof type === 'function' ? (type as Composition)(props) : { type, props }
}

export const jsxs = jsx

/** Notes also where an element stands, so that a message can say it. */
export function jsxDEV(
  type: Element['type'] | Composition,
  props: Record<string, any>,
  _key?: string,
  _several?: boolean,
  source?: Source,
): Element {
  const element = jsx(type, props)
  if (source && element && typeof element === 'object')
    element.at ??= `${source.fileName}:${source.lineNumber}`
  return element
}

export namespace JSX {
  export type Element = import('./vocabulary').Element
  export type ElementType =
    keyof Elements | ComponentSource | ((props: any) => import('./vocabulary').Element)
  export interface IntrinsicElements extends Elements {}
  export interface ElementChildrenAttribute {
    children: Children
  }
  export interface IntrinsicAttributes {
    key?: string
  }
}

import type { Children, ComponentSource, Element, Elements } from './vocabulary'

/** Turns the elements of a view source into plain records; the compiler does the rest. */
export const Fragment = 'fragment'

type Composition = (props: any) => Element

export function jsx(type: Element['type'] | Composition, props: Record<string, any>): Element {
  return typeof type === 'function' ? (type as Composition)(props) : { type, props }
}

export const jsxs = jsx
export const jsxDEV = jsx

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

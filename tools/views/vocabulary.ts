import type { WordKey } from '../../content/words'
import type { Ease } from '../../src/engine/ease'
import type { TextStyle } from '../../src/engine/text/layout'
import type { ComponentType, ScrollDirection, StepProperty } from '../../src/uikit/format'

/**
 * The words in which views are written: `content/ui/<package>/<Component>.tsx` exports a component made of
 * the elements below. Rows and columns are laid out as on a web page (flexbox); the build turns them
 * into places. Whoever writes a view computes no pixels.
 */

// --- pictures ---

/** A picture drawn by the build. Two with the same key are the same picture and are packed once. */
export interface Picture {
  key: string
  /** Points. */
  width: number
  height: number
  /** A whole SVG document of that size. */
  svg: string
  /** Nine-slice margins: top, right, bottom, left. */
  grid?: [number, number, number, number]
  /**
   * A light. It has no edge that anybody could see: so many pixels for each point are enough, and taps go through it to what
   * it shines over.
   */
  soft?: number
  /** Says something of the thing that it lies on, which takes the taps. */
  isMark?: boolean
}

// --- texts ---

/** A key of the word table, or the text itself in Chinese and English. */
export type Label = WordKey | readonly [chinese: string, english: string]

/** What the gallery shows where code will write: a text, a word's key, or the text in both languages. */
export type SampleText = string | readonly [chinese: string, english: string]

// --- what every element takes ---

export interface LayoutProps {
  width?: number
  height?: number
  minHeight?: number
  /** Share of the free room along the line. */
  grow?: number
  shrink?: number
  /** One number for all sides, or top, right, bottom, left. */
  margin?: number | [number, number, number, number]
  alignSelf?: 'start' | 'center' | 'end' | 'stretch'
  /** Covers the surrounding box, without taking room: backgrounds, tap areas. */
  fill?: boolean
  /** Any of these takes the element out of the line and pins it to the surrounding box. */
  left?: number
  right?: number
  top?: number
  bottom?: number
  /** Out of the line, in the middle of the surrounding box along one or both axes. */
  center?: boolean | 'x' | 'y'
}

/** By controller name: the page or pages on which the element shows. */
export type Show = Record<string, string | readonly string[]>

export interface LookProps {
  alpha?: number
  rotation?: number
  scale?: number
  grayed?: boolean
  touchable?: boolean
}

export interface PageLook extends LookProps {
  /** Offset from the designed place. */
  move?: [number, number]
  /** Wider and higher than designed. */
  extend?: [number, number]
  text?: Label
  color?: string
  src?: Picture
}

export interface CommonProps extends LayoutProps, LookProps {
  /** The name that code knows the child by. */
  name?: string
  /** Hidden until code shows it. */
  hidden?: boolean
  /** It sells for money, or leads there: where nothing is sold, it doesn't show, whatever code says. */
  forMoney?: boolean
  /** Free text that code reads as the child's first `data`. */
  data?: string
  show?: Show
  /** By controller, by page: how the element looks there. */
  on?: Record<string, Record<string, PageLook>>
  key?: string
}

export interface BoxProps extends CommonProps {
  gap?: number
  /** One number for all sides, or top, right, bottom, left. */
  padding?: number | [number, number, number, number]
  /** Across the line. */
  align?: 'start' | 'center' | 'end' | 'stretch'
  /** Along the line. */
  justify?: 'start' | 'center' | 'end' | 'between' | 'around'
  wrap?: boolean
  /** The line closes up around what is visible and as wide as it is at run time: an icon and its amount. */
  live?: boolean
  /** Of a live row: what fills it is as wide as the line, and so is the row itself. */
  hugs?: boolean
  children?: Children
}

export interface TextProps extends CommonProps, Partial<Omit<TextStyle, 'stroke'>> {
  /** Static text. */
  text?: Label
  stroke?: false | [width: number, color: string]
  sample?: SampleText
}

export interface ImageProps extends CommonProps {
  src: Picture
  color?: string
  tile?: boolean
}

export interface LoaderProps extends CommonProps {
  src?: Picture
  /** fit (as large as the box allows, centred) unless said otherwise; 'fit left' begins where the box does. */
  mode?: 'fit' | 'fit left' | 'fill' | 'free'
  sample?: Picture
}

export interface GraphProps extends CommonProps {
  shape?: 'rect' | 'ellipse'
  color?: string
  opacity?: number
  radius?: number
  line?: [width: number, color: string]
}

export interface InputProps extends CommonProps, Partial<Omit<TextStyle, 'stroke'>> {
  prompt?: Label
  several?: boolean
  sample?: SampleText
}

export interface ListProps extends CommonProps {
  of?: ComponentSource
  layout?: 'column' | 'row' | 'grid'
  /** Between rows and columns, or between lines and between columns. */
  gap?: number | [number, number]
  align?: 'start' | 'center' | 'end'
  stretch?: boolean
  scroll?: ScrollDirection | false
  selection?: 'single' | 'multiple' | 'none'
  padding?: number | [number, number, number, number]
  passThrough?: boolean
  /** Rows that the gallery shows: how many, or what each one holds. */
  sample?: number | Sample[]
}

export interface MovieClipProps extends CommonProps {
  frames: Picture[]
  ms: number
  still?: boolean
}

/**
 * What the gallery puts into a component: by child name a text, a picture, or the child's own sample; pages by controller.
 */
export interface Sample {
  pages?: Record<string, string>
  /** Kind of the rows of a list, given with its first row, where code names it. */
  of?: ComponentSource
  [child: string]: unknown
}

/** A component placed inside another one. */
export interface InstanceProps extends CommonProps {
  /** Static title or icon, for components that have a child so named. */
  title?: Label
  icon?: Picture
  /** First pages of its controllers. */
  pages?: Record<string, string>
  /** A radio button that opens a page of the surrounding component. */
  tab?: [controller: string, page: string]
  sample?: Sample
}

export interface Elements {
  /** Lays its children out side by side. */
  row: BoxProps
  /** Lays its children out one below the other. */
  column: BoxProps
  /** Lays its children over each other, each in the middle; as large as the largest. */
  stack: BoxProps
  /** Shows and hides its children together under one name. Laid out like a column; `row` for a row. */
  group: BoxProps & { row?: boolean }
  image: ImageProps
  text: TextProps
  richtext: TextProps
  input: InputProps
  loader: LoaderProps
  graph: GraphProps
  list: ListProps
  movieclip: MovieClipProps
}

export interface Element {
  type: keyof Elements | 'fragment' | ComponentSource
  props: Record<string, any>
  /** File and line. */
  at?: string
}

export type Children = Element | undefined | null | false | '' | readonly Children[]

// --- components ---

export interface Step {
  /** Name of a child; none: the view itself. */
  child?: string
  property: StepProperty
  at?: number
  ms: number
  from?: number[]
  to: number[]
  ease?: Ease
  label?: string
  endLabel?: string
}

/** Plays by itself, so many times, -1 without end; with `page` whenever that page opens, and only while it is open. */
export interface AutoTransition {
  auto: number
  steps: readonly Step[]
  page?: [controller: string, page: string]
}

export interface ComponentOptions {
  /** Without a size the component is as large as what it holds. */
  width?: number
  height?: number
  passThrough?: boolean
  clip?: boolean
  scroll?: ScrollDirection
  /** Page names by controller. */
  controllers?: Record<string, readonly string[]>
  /** Steps by transition name. */
  transitions?: Record<string, readonly Step[] | AutoTransition>
  /** What the gallery shows; several are drawn side by side. */
  sample?: Sample | Sample[]
}

export interface ButtonOptions extends ComponentOptions {
  mode?: 'common' | 'check' | 'radio'
  /** Scale while pressed. */
  press?: number
  /** Sound asset of a click; false: silent. */
  sound?: string | false
}

export interface BarOptions extends ComponentOptions {
  direction?: 'right' | 'up'
}

export interface ComponentSource {
  (props: InstanceProps): Element
  type: ComponentType
  options: ComponentOptions & ButtonOptions & BarOptions
  tree: Children
}

function define(type: ComponentType, options: ComponentSource['options'], tree: Children): ComponentSource {
  const source = ((props: InstanceProps): Element => ({ type: source, props })) as ComponentSource
  return Object.assign(source, { type, options, tree })
}

/** A view, or a part of one. */
export const component = (options: ComponentOptions, tree?: Children): ComponentSource =>
  define('component', options, tree)
/** Takes taps. Its controller `button` (up, down, or off, on) exists without being named. */
export const button = (options: ButtonOptions, tree?: Children): ComponentSource =>
  define('button', options, tree)
/** Anything whose children `title` and `icon` are set from outside. */
export const label = (options: ComponentOptions, tree?: Children): ComponentSource =>
  define('label', options, tree)
/** Its child `bar` grows with the value, `title` tells it. */
export const progress = (options: BarOptions, tree?: Children): ComponentSource =>
  define('progress', options, tree)
/** A bar whose child `grip` can be dragged. */
export const slider = (options: BarOptions, tree?: Children): ComponentSource =>
  define('slider', options, tree)
/** A button that opens a list of choices. */
export const combo = (options: ComponentOptions, tree?: Children): ComponentSource =>
  define('combo', options, tree)

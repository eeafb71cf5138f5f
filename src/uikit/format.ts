import type { TextStyle } from '@/engine/text/layout'

/**
 * What a UI package file (`gui/<package>.fui`) holds: JSON in UTF-8, written by `tools/views`, read by
 * `uikit/UIPackage`. Everything is placed already; the kit only does what it is told here.
 * Sizes and places are points, times are milliseconds, angles degrees, colours "#rrggbb".
 */
export interface PackageFile {
  /** Eight characters, the first part of every address `ui://<id><item>` into this package. */
  id: string
  name: string
  /** Atlas pages beside this file, such as "basic_component_atlas0.png". */
  atlas: string[]
  /** Pixels of the atlas per point. */
  scale: number
  /** By item id. */
  pictures: Record<string, PictureEntry>
  /** By item id. */
  components: Record<string, ComponentEntry>
}

export interface PictureEntry {
  /** Index into `atlas`. */
  page: number
  /** x, y, width, height in pixels of the page. */
  box: [number, number, number, number]
  /** Width and height in points. */
  size: [number, number]
  /** Nine-slice margins in points: top, right, bottom, left. What lies between them stretches. */
  grid?: [number, number, number, number]
  /** Pixels for each point, if not as many as others of the package have. */
  scale?: number
}

export type ComponentType = 'component' | 'button' | 'label' | 'progress' | 'slider' | 'combo'

export interface ComponentEntry {
  name: string
  type: ComponentType
  size: [number, number]
  children: ChildEntry[]
  controllers?: ControllerEntry[]
  transitions?: TransitionEntry[]
  /** The empty parts of the component let pointer events through. */
  passThrough?: boolean
  /** What lies outside the component's box is not drawn. A component that scrolls always clips. */
  clip?: boolean
  scroll?: ScrollDirection
  button?: ButtonEntry
  /** Only for sliders and progress bars: where the bar grows to. */
  direction?: 'right' | 'up'
  lines?: LineEntry[]
}

export type ScrollDirection = 'vertical' | 'horizontal' | 'both'

export interface ButtonEntry {
  mode: 'common' | 'check' | 'radio'
  /** Scale while pressed; 1 or none: it does not move. */
  press?: number
  /** Sound asset of a click, such as "sound/click.mp3". */
  sound?: string
}

export interface ControllerEntry {
  name: string
  pages: string[]
}

/** Children that stand in a line whose place follows from their present, visible widths (or heights). */
export interface LineEntry {
  direction: 'row' | 'column'
  /** Indexes of the children, in order. */
  children: number[]
  gap: number
  align: 'start' | 'center' | 'end'
  /** The span that the line is aligned in: start and length, and how both follow the component's size. */
  span: [number, number]
  follow?: [number, number]
  /**
   * Its box and what fills that, all as wide as the line and these two sides of it. Placed: by a line that the box stands
   * in.
   */
  hug?: { box: number; grounds: number[]; sides: [number, number]; isPlaced: boolean }
}

// --- children ---

export type ChildEntry =
  | ImageEntry
  | TextEntry
  | InputEntry
  | LoaderEntry
  | GraphEntry
  | InstanceEntry
  | ListEntry
  | MovieClipEntry
  | GroupEntry

/** What a controller's page, or the view itself, says about how a child looks. */
export interface LookEntry {
  x?: number
  y?: number
  width?: number
  height?: number
  alpha?: number
  rotation?: number
  scale?: number
  grayed?: boolean
  touchable?: boolean
  text?: LabelEntry
  color?: string
  /** Address of a picture. */
  src?: string
}

export interface ChildBase {
  name?: string
  /** x, y, width, height at the component's design size. */
  place: [number, number, number, number]
  /** What each point of the component's width adds to x and width, each point of its height to y and height. */
  follow?: [number, number, number, number]
  alpha?: number
  rotation?: number
  scale?: number
  visible?: boolean
  touchable?: boolean
  grayed?: boolean
  /** Free text for the code that uses the child, its first `data`. */
  data?: string
  /** It sells for money, or leads there: where nothing is sold, it doesn't show. */
  forMoney?: boolean
  /** The child shows only while every named controller stands on one of its listed pages. */
  show?: Record<string, number[]>
  /** Looks that hold while a controller stands on a page; elsewhere the child is as designed. */
  looks?: { controller: string; page: number; look: LookEntry }[]
}

/** A text as designed: a key of the word table, or the text itself in Chinese and English. */
export type LabelEntry = { word: string } | [chinese: string, english: string]

export interface ImageEntry extends ChildBase {
  kind: 'image'
  src: string
  color?: string
  /** Drawn side by side instead of stretched. */
  tile?: boolean
}

export interface TextEntry extends ChildBase {
  kind: 'text' | 'richtext'
  style: TextStyle
  text?: LabelEntry
}

export interface InputEntry extends ChildBase {
  kind: 'input'
  style: TextStyle
  prompt?: LabelEntry
  lines?: 'several'
}

export interface LoaderEntry extends ChildBase {
  kind: 'loader'
  src?: string
  /** fit: as large as the box allows, centred or at its left. fill: stretched. free: as large as the picture. */
  fill: 'fit' | 'fit left' | 'fill' | 'free'
}

export interface GraphEntry extends ChildBase {
  kind: 'graph'
  shape?: 'rect' | 'ellipse'
  color?: string
  /** Opacity of the fill alone. */
  opacity?: number
  radius?: number
  line?: [width: number, color: string]
}

export interface InstanceEntry extends ChildBase {
  kind: 'component'
  /** Address of the component. */
  of: string
  title?: LabelEntry
  icon?: string
  /** First pages of its controllers. */
  pages?: Record<string, number>
  /** A button tied to a page of the surrounding component: a tap opens the page, the page selects it. */
  tab?: { controller: string; page: number }
}

export interface ListEntry extends ChildBase {
  kind: 'list'
  /** Address of the row component, unless a provider names one for each row. */
  of?: string
  layout: 'column' | 'row' | 'grid'
  /** Between lines, between columns. */
  gap: [number, number]
  align?: 'start' | 'center' | 'end'
  /** Rows of a grid or column are as wide as the list allows. */
  stretch?: boolean
  scroll?: ScrollDirection
  selection?: 'single' | 'multiple' | 'none'
  /** Space around the rows, inside the view: top, right, bottom, left. */
  padding?: [number, number, number, number]
  passThrough?: boolean
}

export interface MovieClipEntry extends ChildBase {
  kind: 'movieclip'
  frames: string[]
  ms: number
  /** Stands still until told to play. */
  still?: boolean
}

/** Shows, hides and greys its members together; it draws nothing itself. */
export interface GroupEntry extends ChildBase {
  kind: 'group'
  members: number[]
}

// --- transitions ---

export interface TransitionEntry {
  name: string
  steps: StepEntry[]
  /** Plays by itself when the component is made, so many times; -1 without end. */
  auto?: number
  /** It does so only while this page is open, and anew whenever that opens. */
  page?: { controller: string; page: number }
}

export type StepProperty =
  /** Offset from where the child stands: x, y. */
  | 'move'
  /** Place in the component: x, y. */
  | 'xy'
  | 'scale'
  | 'alpha'
  | 'rotation'
  /** Strength in points of a shake that dies down. */
  | 'shake'
  /** 1 shown, 0 hidden; changes at the step's end. */
  | 'visible'

export interface StepEntry {
  /** Index of the child; none: the component itself. */
  child?: number
  property: StepProperty
  at: number
  ms: number
  /** Values at the start; none: as the child is then. One value, or two for `move`, `xy` and `scale`. */
  from?: number[]
  to: number[]
  ease?: string
  /** Names of the key frames at the step's start and end. */
  label?: string
  endLabel?: string
}

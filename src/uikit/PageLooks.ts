import type { Component } from './Component'
import type { ChildBase, LookEntry } from './format'
import { labelText } from './texts'
import type { UIObject } from './UIObject'

/** Places and sizes hold as differences from the design, so that resizing and moving by code go on meanwhile. */
const MEASURES = ['x', 'y', 'width', 'height'] as const

/** The other looks: the member that bears it, and the look's value for it. */
const VALUES: { look: keyof LookEntry; member: (child: any) => string; value?: (look: any) => unknown }[] = [
  { look: 'alpha', member: () => 'alpha' },
  { look: 'rotation', member: () => 'rotation' },
  { look: 'scale', member: () => 'uniformScale' },
  { look: 'grayed', member: () => 'grayed' },
  { look: 'touchable', member: () => 'touchable' },
  { look: 'text', member: child => ('text' in child ? 'text' : 'title'), value: labelText },
  { look: 'color', member: child => ('color' in child ? 'color' : 'titleColor') },
  { look: 'src', member: child => ('url' in child ? 'url' : 'icon') },
]

const NO_LOOK: LookEntry = {}

/**
 * The looks that controllers' pages give one child. When no page says anything about a property any more, the
 * child gets back what it had before; what code wrote meanwhile stays.
 */
export class PageLooks {
  private applied: LookEntry = NO_LOOK
  private readonly before: Partial<Record<keyof LookEntry, unknown>> = {}

  constructor(
    private readonly child: UIObject,
    private readonly entry: ChildBase,
  ) {
    if (entry.looks!.some(({ look }) => look.scale !== undefined || look.rotation !== undefined))
      child.pivot(0.5)
  }

  /** Gives the child the look of the pages on which the component's controllers stand now. */
  apply(component: Component): void {
    const wanted = this.wantedLook(component)
    const { applied, child, entry } = this
    if (wanted === applied) return
    this.applied = wanted
    MEASURES.forEach((measure, index) => {
      const design = entry.place[index]
      const change = (wanted[measure] ?? design) - (applied[measure] ?? design)
      if (change) child[measure] += change
    })
    for (const one of VALUES)
      if (wanted[one.look] !== applied[one.look]) this.applyValue(one, applied, wanted)
  }

  private applyValue(
    { look, member, value = same }: (typeof VALUES)[number],
    applied: LookEntry,
    wanted: LookEntry,
  ): void {
    const child = this.child as any
    const key = member(child)
    const untouched = applied[look] !== undefined && child[key] === value(applied[look])
    if (!untouched) this.before[look] = child[key]
    child[key] = wanted[look] === undefined ? this.before[look] : value(wanted[look])
  }

  /** The look of all open pages together; of several that say the same thing the last one counts. */
  private wantedLook(component: Component): LookEntry {
    let found = NO_LOOK
    for (const { controller, page, look } of this.entry.looks!) {
      if (component.getController(controller)?.selectedIndex !== page) continue
      found = found === NO_LOOK ? look : { ...found, ...look }
    }
    return found
  }
}

const same = (value: unknown): unknown => value

import type { Sprite } from '@/engine/Sprite'
import { Controller } from './Controller'
import type { ChildBase, ChildEntry, ComponentEntry, InstanceEntry, LineEntry } from './format'
import type { Group } from './Group'
import { layLine, roomBeside } from './liveLine'
import { objectFactory } from './objectFactory'
import { PageLooks } from './PageLooks'
import { ScrollPane } from './ScrollPane'
import { Transition } from './Transition'
import { labelText } from './texts'
import { UIObject } from './UIObject'

const byName = <T extends { name: string }>(list: readonly T[], name: string): T | undefined => {
  for (const one of list) if (one.name === name) return one
  return undefined
}

/** The member that bears a child, controller or transition. */
const member = (prefix: string, name: string): string => (name.startsWith(prefix) ? name : prefix + name)

/** A view, or a part of one: children, controllers and transitions, each with names of their own. */
export class Component extends UIObject {
  scrollPane: ScrollPane | undefined
  /** The address that this component was made from; "" when code made it. */
  resourceUrl = ''

  /** Where the children's display objects stand: the component's own, unless a scroll pane moves them. */
  private holder: Sprite = this.displayObject
  private readonly children: UIObject[] = []
  /** The children as the view declares them, wherever code has put them since. */
  private declared: readonly UIObject[] = []
  private controllers: readonly Controller[] = []
  private transitions: readonly Transition[] = []
  private resource: ComponentEntry | undefined

  // --- children ---

  get numChildren(): number {
    return this.children.length
  }

  getChildAt(index: number): UIObject | undefined {
    return this.children[index]
  }

  /** The first direct child of that name; the spelling of its member, `m_` in front, works too. */
  getChild<T extends UIObject = UIObject>(name: string): T | undefined {
    return (byName(this.children, name) ??
      (name.startsWith('m_') ? byName(this.children, name.slice(2)) : undefined)) as T | undefined
  }

  childIndex(child: UIObject): number {
    return this.children.indexOf(child)
  }

  /** Puts a child on top. */
  addChild<T extends UIObject>(child: T): T {
    return this.addChildAt(child, -1)
  }

  /** Puts a child at an index, which is clamped; -1 means on top. */
  addChildAt<T extends UIObject>(child: T, index: number): T {
    child.removeFromParent()
    const count = this.children.length
    const at = index < 0 || index > count ? count : index
    const above = this.children[at]
    this.children.splice(at, 0, child)
    child.parent = this
    child.timesAdded++
    this.holder.addChildAt(child.displayObject, above ? this.holder.childIndex(above.displayObject) : -1)
    this.childrenChanged()
    return child
  }

  removeChild(child: UIObject | undefined | null): void {
    if (!child || child.parent !== this) return
    this.children.splice(this.children.indexOf(child), 1)
    child.parent = undefined
    child.displayObject.removeSelf()
    this.childrenChanged()
  }

  removeChildren(): void {
    while (this.children.length) this.removeChild(this.children[this.children.length - 1])
  }

  /** Moves the children's display objects into another sprite, from now on. */
  holdChildrenIn(holder: Sprite): void {
    this.holder = holder
    for (const child of this.children) holder.addChild(child.displayObject)
  }

  /** The lists in it go back to their start. */
  rewind(): void {
    for (const child of this.children) if (child instanceof Component) child.rewind()
  }

  // --- controllers and transitions ---

  getController(name: string): Controller | undefined {
    return byName(this.controllers, name)
  }

  getTransition(name: string): Transition | undefined {
    return byName(this.transitions, name)
  }

  /** A controller of this component stands on another page. */
  pageChanged(controller: Controller): void {
    const { name, selectedIndex } = controller
    for (const child of this.declared) {
      const { entry } = child
      if (entry!.show?.[name]) this.showByPages(child)
      child.looks?.apply(this)
      const tab = (entry as InstanceEntry).tab
      if (tab?.controller === name) child.tabChanged(tab.page === selectedIndex)
    }
    for (const transition of this.transitions) transition.pageChanged(name)
  }

  private showByPages(child: UIObject): void {
    const { show } = child.entry!
    let shown = true
    for (const name in show) {
      const controller = this.getController(name)
      if (controller && !show[name].includes(controller.selectedIndex)) shown = false
    }
    child.shownByPages = shown
  }

  // --- texts and pictures by agreed names ---

  /** The text of the child `title`. */
  get title(): string {
    return this.part('title').text ?? ''
  }
  set title(value: string | number) {
    this.part('title').text = value
  }

  get titleColor(): string {
    return this.part('title').color ?? ''
  }
  set titleColor(value: string) {
    this.part('title').color = value
  }

  /** The address shown by the child `icon`. */
  get icon(): string {
    return this.part('icon').url ?? ''
  }
  set icon(value: string) {
    this.part('icon').url = value
  }

  /** What is written to an absent one is lost. */
  private part(name: string): any {
    return this.getChild(name) ?? {}
  }

  // --- layout ---

  protected override sizeChanged(width: number, height: number): void {
    if (!this.resource) return
    // Also children that code has taken off for now, so that they fit when they come back. Those that it has put into
    // another view follow that one.
    for (const child of this.declared)
      if (!child.parent || child.parent === this) child.followParent(width, height)
    this.layLines()
    this.scrollPane?.contentChanged()
  }

  /** A child has another size, or is shown or hidden. */
  childResized(child: UIObject): void {
    if (child.entry && this.resource?.lines) this.layLines()
    this.scrollPane?.contentChanged()
  }

  /** Children came, went or moved in their order. */
  protected childrenChanged(): void {
    this.scrollPane?.contentChanged()
  }

  private layLines(): void {
    for (const line of this.resource?.lines ?? []) layLine(line, this.declared, this.grownAlong(line))
  }

  private grownAlong({ direction }: LineEntry): number {
    return direction === 'row' ? this.width - this.designWidth : this.height - this.designHeight
  }

  /** How long a child may become before the live line that it stands in is too long for its room. */
  roomInLine(child: UIObject): number {
    const place = this.declared.indexOf(child)
    const line = this.resource?.lines?.find(({ children }) => children.includes(place))
    return line ? roomBeside(child, line, this.declared, this.grownAlong(line)) : 0
  }

  // --- making ---

  /** Builds everything that the package says about this component. Runs once, before any other use. */
  construct(entry: ComponentEntry, url: string): void {
    this.resourceUrl = url
    this.name = entry.name
    ;[this.designWidth, this.designHeight] = entry.size
    this.setSize(entry.size[0], entry.size[1])
    if (entry.passThrough) this.displayObject.passThrough = true
    if (entry.clip) this.displayObject.clip = true
    if (entry.scroll) this.scrollPane = new ScrollPane(this, entry.scroll)
    if (entry.controllers) this.controllers = entry.controllers.map(one => new Controller(one, this))
    this.declared = entry.children.map(childEntry => {
      const child = objectFactory.createChild(childEntry)
      child.setup(childEntry)
      return this.addChild(child)
    })
    this.gatherGroups()
    this.applyPages()
    // Once `resource` is set, a child that changes its size lays its line anew. Before, that would be in vain.
    this.resource = entry
    this.layLines()
    if (entry.transitions)
      this.transitions = entry.transitions.map(one => new Transition(one, this, this.declared))
    this.fillMembers()
    this.constructed(entry)
    for (const child of this.declared) child.setup_afterAdd()
    for (const transition of this.transitions) transition.playAuto()
  }

  /** For kinds of components that need some of their children: all members stand, no parent does yet. */
  protected constructed(_entry: ComponentEntry): void {}

  private gatherGroups(): void {
    for (const child of this.declared) {
      const entry = child.entry as ChildEntry
      if (entry.kind === 'group') (child as Group).gather(entry.members.map(index => this.declared[index]))
    }
  }

  /** Gives the children the looks of the first pages. */
  private applyPages(): void {
    for (const child of this.declared) {
      const { show, looks, tab } = child.entry as InstanceEntry
      if (show) this.showByPages(child)
      if (looks) {
        child.looks = new PageLooks(child, child.entry!)
        child.looks.apply(this)
      }
      if (tab) child.tabChanged(this.getController(tab.controller)?.selectedIndex === tab.page)
    }
  }

  private fillMembers(): void {
    const members = this as Record<string, unknown>
    for (const child of this.declared) {
      const name = child.entry!.name
      if (name) members[member('m_', name)] = child
    }
    for (const one of this.controllers) members[member('c_', one.name)] = one
    for (const one of this.transitions) members[member('t_', one.name)] = one
  }

  /** Frees the component and all in it; movements end without their `done`. */
  override dispose(): void {
    for (const transition of this.transitions) transition.end()
    for (const child of [...this.children]) child.dispose()
    super.dispose()
  }

  override setup(entry: ChildBase): void {
    super.setup(entry)
    const { title, icon, pages } = entry as InstanceEntry
    if (title) this.title = labelText(title)
    if (icon) this.icon = icon
    for (const name in pages) {
      const controller = this.getController(name)
      if (controller) controller.selectedIndex = pages[name]
    }
  }
}

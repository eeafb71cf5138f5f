import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { type Changes, onChanges } from '@/modules/home/changes'
import { single } from '@/utils/single'

export const GUILD_TABS = ['chat', 'battle', 'shop', 'bargain', 'feast', 'matchWar'] as const
export type GuildTabName = (typeof GUILD_TABS)[number]

export interface GuildTab {
  /** Shows its scene: a `GuildTabPage`, or with `isScreen` any panel. */
  open(): void
  /** It opens over the whole page, and the tab that was chosen stays so. */
  readonly isScreen?: boolean
  wanted?(): unknown
  /** As long as it gives a text the tab is grey, and a tap tells it. */
  whyShut?(): string | undefined
  redPoint?(): unknown
  /** The events after which the bar asks again. */
  readonly changes?: Changes
}

/** The tabs of the guild's page, which features plug in, and the one that is chosen. */
export class UnionTabControl extends Dispatcher<'TAB_CHANGE'> {
  static readonly getInstance = single(() => new UnionTabControl())

  private readonly tabs = new Map<GuildTabName, GuildTab>()
  private readonly role = perRole(() => ({ chosen: 'chat' as GuildTabName, isPageOpen: false }))

  add(name: GuildTabName, tab: GuildTab): void {
    this.tabs.set(name, tab)
    onChanges(tab.changes, () => this.event('TAB_CHANGE'))
  }

  get m_curSelect(): GuildTabName {
    return this.role.chosen
  }

  get isOpenUnionPanel(): boolean {
    return this.role.isPageOpen
  }

  /** Opening and closing both lead back to the chat. */
  set isOpenUnionPanel(isPageOpen: boolean) {
    Object.assign(this.role, { isPageOpen, chosen: 'chat' })
    this.event('TAB_CHANGE')
  }

  isOffered(name: GuildTabName): boolean {
    const tab = this.tabs.get(name)
    return !!tab && (!tab.wanted || !!tab.wanted())
  }

  hasRedPoint(name: GuildTabName): boolean {
    return this.isOffered(name) && !!this.tabs.get(name)!.redPoint?.()
  }

  whyShut(name: GuildTabName): string | undefined {
    return this.tabs.get(name)?.whyShut?.()
  }

  /** While the page is open. The tab that is chosen opens again, since its files may have failed. */
  setUnionTabState(name: GuildTabName): void {
    const tab = this.tabs.get(name)
    const isAsked = tab && this.role.isPageOpen
    const refusal = isAsked && this.whyShut(name)
    const opens = isAsked && !refusal
    if (refusal) hint(refusal)
    if (opens && !tab.isScreen) this.role.chosen = name
    this.event('TAB_CHANGE')
    if (opens) tab.open()
  }
}

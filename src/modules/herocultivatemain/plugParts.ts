import { showRedPoint } from '@/common/scene/showRedPoint'
import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { Tab } from '@/modules/panels/Tabs'
import type { Button } from '@/uikit/Button'
import type { Component } from '@/uikit/Component'
import { Relation } from '@/uikit/UIObject'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import type { Team } from './heroHooks'
import { heroPlugs, type PluggedTab, plugged } from './heroPlugs'

// How the pages show what is plugged into them.

/** The host draws again whenever heroes, teams or what is plugged into them change. */
export function watchHeroes(host: ViewControl<Component>): void {
  host.watch(VOItemControl.getInstance(), 'ITEM_CHANGE', 'BATTLE_ARRAY_CHANGE')
  for (const [store, type] of heroPlugs().flatMap(plug => plug.changes?.() ?? [])) host.watch(store, type)
}

/** Makes the parts of plugged tabs, and lays them into `room`. */
export function tabsOf<Subject>(
  entries: readonly (readonly [string, PluggedTab<Subject>])[],
  room: Component,
  subject: () => Subject,
  isOffered = (): boolean => true,
): Record<string, Tab> {
  const tabOf = (tab: PluggedTab<Subject>): Tab => {
    const part = tab.part(subject)
    room.addChild(part.view).setSize(room.width, room.height).relate(room, Relation.size)
    return {
      part,
      title: tab.title,
      wanted: () => isOffered() && (!tab.wanted || tab.wanted(subject())),
      mayOpen: () => tab.mayOpen?.(subject()) ?? true,
      isShut: () => tab.isShut?.(subject()),
      redPoint: () => isOffered() && tab.redPoint?.(subject()),
    }
  }
  return Object.fromEntries(entries.map(([name, tab]) => [name, tabOf(tab)]))
}

export function showTeamButtons(list: UIList<Button>, team: Team): void {
  const wanted = plugged(plug => plug.teamButtons).filter(([, one]) => !one.wanted || one.wanted(team))
  list.fill(wanted, (button, [name, entry]) => {
    button.name = name
    button.title = word(entry.title)
    button.icon = entry.icon(team)
    button.setClick(button, () => entry.tap(team))
    showRedPoint(button, entry.redPoint?.(team))
  })
}

import { HandlerGuidePve } from './handlers/HandlerGuidePve'
import type { IHandlerGuide } from './handlers/IHandlerGuide'
import { findTarget, isOpenTab, isReachable } from './handlers/targets'
import { GuideUIControl } from './panel_guide/GuideUIControl'
import type { VOGuide } from './vos/VOGuide'

// Handlers and overlay: a script of its own, which only players who are guided fetch.

export { GuideLoadResourceControl } from './panel_guide/GuideLoadResourceControl'
export { GuideUIControl }

type HandlerClass = { readonly types: readonly number[]; new (step: VOGuide): IHandlerGuide }

const files = import.meta.glob<Record<string, HandlerClass>>('./handlers/HandlerGuide*.ts', { eager: true })
const classes = Object.values(files).flatMap(file => Object.values(file))

/** A step of an unknown type is passed over. */
export const handlerFor = (step: VOGuide): IHandlerGuide =>
  new (classes.find(({ types }) => types.includes(step.guideTableData.guideType)) ?? HandlerGuidePve)(step)

/** Whether a tap there would change something. */
export function leadsOn(path: string | undefined): boolean {
  const target = findTarget(path)
  return !!target && !isOpenTab(target) && isReachable(target, GuideUIControl.getInstance().m_guideMaskMC)
}

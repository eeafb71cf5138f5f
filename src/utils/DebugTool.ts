/** Anything with a class: by the class itself, since the built game has no class names. */
type AnyClass = abstract new (...args: any[]) => unknown

/** Which views are open and which controls live, for whoever looks into a running game. */
export class DebugTool {
  static level: unknown[] = [1, 2, true]

  private static readonly _pageMap = new Map<AnyClass, unknown>()
  private static readonly _controllerMap = new Set<AnyClass>()

  static registerUI(viewClass: AnyClass, view: unknown): void {
    if (!DebugTool._pageMap.has(viewClass)) DebugTool._pageMap.set(viewClass, view)
  }

  static destroyUI(viewClass: AnyClass): void {
    DebugTool._pageMap.delete(viewClass)
  }

  static registerController(controlClass: AnyClass): void {
    DebugTool._controllerMap.add(controlClass)
  }

  static destroyController(controlClass: AnyClass): void {
    DebugTool._controllerMap.delete(controlClass)
  }

  static get unDestroyedScenes(): unknown[] {
    return [...DebugTool._pageMap.values()]
  }

  static get controllerMap(): ReadonlySet<AnyClass> {
    return DebugTool._controllerMap
  }
}

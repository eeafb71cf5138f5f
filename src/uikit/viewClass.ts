import { Component } from './Component'
import { objectFactory } from './objectFactory'

export interface ViewClass<View extends Component> {
  new (): View
  readonly url: string
  createInstance(): View
}

/**
 * The class of a view, as the view compiler declares it. It adds only types to the kit's class, so nothing has to be
 * bound at the start, and a script holds just the classes that its code names. A view is an instance of it by its
 * address, whoever made it and whenever.
 */
export const viewClass = <View extends Component>(url: string, kind: new () => Component): ViewClass<View> =>
  class extends kind {
    static readonly url = url
    static createInstance = () => objectFactory.createByUrl(url)
    static override [Symbol.hasInstance](object: unknown): boolean {
      // A feature's own class for the view inherits this, and its instances are what they always are.
      if (Object.getPrototypeOf(this) !== kind)
        return Function.prototype[Symbol.hasInstance].call(this, object)
      return object instanceof Component && object.resourceUrl === url
    }
  } as unknown as ViewClass<View>

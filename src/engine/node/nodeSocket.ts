import { WebSocket as NodeWebSocket } from 'ws'

/** For `Socket.open` where there is no browser. */
export const nodeSocket = (url: string, protocols: string[]): WebSocket =>
  new NodeWebSocket(url, protocols) as unknown as WebSocket

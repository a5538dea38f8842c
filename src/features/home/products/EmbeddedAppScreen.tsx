/*
 * Finds the product for the current path and shows its page in a frame, or nothing for an unknown
 * path. The page's messages come in through ProductFrame, and the first token request is answered
 * by posting into the same frame.
 */
import { useRef } from 'react'
import { useLocation } from 'react-router'
import { ProductFrame } from '#/features/home/products/ProductFrame.tsx'
import { type Product, products } from '#/features/home/products/products.ts'
import { getDevicePlatform } from '#/phone/platform.ts'
import { readText } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { getIdToken } from '#/store/tokens.ts'

/** The product that belongs to the route. */
export default function EmbeddedAppScreen() {
  const { pathname } = useLocation()
  const product = products.get(pathname)
  // The key mounts a new frame when the path changes, so isAnswered starts at false for the next
  // product.
  return product ? <EmbeddedAppFrame key={pathname} {...product} /> : null
}

/** The page in the frame asks once who the user is and how push messages reach them. */
function EmbeddedAppFrame({ origin, page, title }: Product) {
  const frame = useRef<HTMLIFrameElement>(null)
  const isAnswered = useRef(false)

  const answer = (action: unknown) => {
    if (action !== 'RequestFirebaseToken' || isAnswered.current) return
    isAnswered.current = true
    const reply = {
      action: 'RequestFirebaseTokenResponse',
      userId: store.getState().auth.userId,
      authToken: getIdToken(),
      firebaseToken: readText('pushNotificationToken') ?? null,
      platform: getDevicePlatform(),
    }
    // Naming the origin makes the browser drop the reply if the frame shows a page from elsewhere
    // by then.
    frame.current?.contentWindow?.postMessage(reply, origin)
  }

  return (
    <ProductFrame
      frame={frame}
      origin={origin}
      address={origin + page}
      title={title}
      className="halvex-direct"
      onMessage={answer}
    />
  )
}

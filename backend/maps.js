/*
 * The stand-in for the map service's script: as much of its surface as the app uses, without its network. A map is a
 * plain sheet of streets that can be dragged and zoomed; markers are buttons, and a route is a straight line.
 */
;(() => {
  /** Where every address leads. */
  const place = { lat: 43.6012, lng: -79.7483 }

  /** Where a position lies on the flat world, in pixels. */
  const project = ({ lat, lng }, zoom) => {
    // The world is 256 pixels wide at zoom 0 and doubles with each level: 2048 at zoom 3.
    const size = 256 * 2 ** zoom
    // The Web Mercator projection, with half the latitude in radians. The equator gives 0 and so
    // the middle of the sheet; northern latitudes give a positive slope and a smaller y. The poles
    // would lie infinitely far away.
    const slope = Math.log(Math.tan(Math.PI / 4 + (lat * Math.PI) / 360))
    return { x: (lng / 360 + 0.5) * size, y: (0.5 - slope / (2 * Math.PI)) * size }
  }

  // The given style comes last, so it can override the absolute position.
  const add = (parent, name, style, more = {}) => {
    const element = Object.assign(document.createElement(name), more)
    Object.assign(element.style, { position: 'absolute', ...style })
    parent.append(element)
    return element
  }

  const streets = [0, 90].map((turn) => `repeating-linear-gradient(${turn + 12}deg, #fff 0 5px, #0000 5px 64px)`)
  const zoomButton = { right: '8px', width: '44px', height: '44px', border: '1px solid #bbb', background: '#fff' }

  // Hides JavaScript's own Map inside this function.
  class Map {
    /**
     * The overlays now on this map; they enter and leave through their setMap.
     */
    drawn = new Set()

    constructor(box, { center, zoom }) {
      Object.assign(this, { box, center, zoom, shift: { x: 0, y: 0 } })
      box.replaceChildren()
      Object.assign(box.style, { position: 'relative', overflow: 'hidden', touchAction: 'none' })
      box.style.background = `${streets.join()}, #e4ebdd`
      const texts = { left: '8px', bottom: '4px', font: '12px sans-serif', color: '#333' }
      add(box, 'span', texts, { textContent: 'Map for local work' })
      for (const [sign, name, step, bottom] of [
        ['+', 'Zoom in', 1, '56px'],
        ['−', 'Zoom out', -1, '8px'],
      ]) {
        const button = add(box, 'button', { ...zoomButton, bottom }, { type: 'button', textContent: sign, title: name })
        button.onclick = () => this.setZoom(this.zoom + step)
      }
      // Buttons is 0 while the pointer merely hovers. During a drag the movements add up in shift,
      // and the centre stays as it was set.
      box.onpointermove = ({ buttons, movementX, movementY }) => {
        if (!buttons) return
        this.shift = { x: this.shift.x + movementX, y: this.shift.y + movementY }
        this.draw()
      }
      // The observer also reports once when it starts, which causes the first drawing.
      new ResizeObserver(() => this.draw()).observe(box)
    }

    setCenter(center) {
      Object.assign(this, { center, shift: { x: 0, y: 0 } })
      this.draw()
    }

    setZoom(zoom) {
      // The shift is in pixels, so it must grow with the world to keep the same spot in the
      // middle: from zoom 10 to 11, a shift of 30 becomes 60.
      const scale = 2 ** (zoom - this.zoom)
      Object.assign(this, { zoom, shift: { x: this.shift.x * scale, y: this.shift.y * scale } })
      this.draw()
    }

    /** Where a position lies in the box. */
    place(position) {
      const [middle, point] = [this.center, position].map((one) => project(one, this.zoom))
      return {
        x: this.box.clientWidth / 2 + point.x - middle.x + this.shift.x,
        y: this.box.clientHeight / 2 + point.y - middle.y + this.shift.y,
      }
    }

    draw() {
      if (!this.center) return
      this.box.style.backgroundPosition = `${this.shift.x}px ${this.shift.y}px`
      for (const one of this.drawn) one.draw(this)
    }
  }

  /** What lies on a map, until it is put on none. */
  class Overlay {
    /**
     * Leaves the old map before joining the new one, so an overlay is on one map at a time. The
     * element must exist before map.draw, which positions it.
     */
    setMap(map) {
      this.map?.drawn.delete(this)
      this.element?.remove()
      this.map = map
      if (!map) return
      map.drawn.add(this)
      this.element = this.make(map.box)
      map.draw()
    }
  }

  const pin = { width: '44px', height: '44px', padding: 0, border: 0, background: 'none', cursor: 'pointer' }
  const drop = { left: '10px', top: '6px', width: '16px', height: '16px', border: '4px solid #b3261e' }

  class Marker extends Overlay {
    constructor({ map, ...options }) {
      super()
      // Set before setMap, which calls make and draw, and both read the options.
      this.options = options
      this.setMap(map)
    }

    make(box) {
      const { title = 'Marker' } = this.options
      // The handler is looked up at the click, so a listener added after the marker was made still
      // works.
      const marker = add(box, 'button', pin, { type: 'button', title, onclick: () => this.onClick?.() })
      add(marker, 'span', { ...drop, background: '#fff', borderRadius: '50% 50% 0 50%', transform: 'rotate(45deg)' })
      return marker
    }

    draw(map) {
      const { x, y } = map.place(this.options.position)
      // Half of the button's 44 pixels centres it on the position, and the 40 lift it above.
      Object.assign(this.element.style, { left: `${x - 22}px`, top: `${y - 40}px` })
    }

    /**
     * Holds one handler whatever the event's name; a later call replaces it.
     */
    addListener(_event, onClick) {
      this.onClick = onClick
    }
  }

  class DirectionsRenderer extends Overlay {
    constructor({ map, directions }) {
      super()
      this.ends = [directions.request.origin, directions.request.destination]
      this.setMap(map)
      const [from, to] = this.ends
      map.setCenter({ lat: (from.lat + to.lat) / 2, lng: (from.lng + to.lng) / 2 })
      // Each step halves the line, until it fills at most half of the box or zoom 1 is reached. In
      // a box of 400 pixels, a line of 900 takes three steps: 450, 225, then about 113. It works
      // because setZoom redraws at once.
      while (map.zoom > 1 && this.element.clientWidth > map.box.clientWidth / 2) map.setZoom(map.zoom - 1)
    }

    make(box) {
      // Turning about the left end keeps the line's start on the origin.
      const line = { height: '6px', background: '#1a66d9', borderRadius: '3px', transformOrigin: '0 50%' }
      return add(box, 'div', line, { role: 'img', ariaLabel: 'Route' })
    }

    draw(map) {
      const [from, to] = this.ends.map((end) => map.place(end))
      // A destination 30 pixels right and 40 down gives a line of 50 pixels, turned clockwise by
      // about 53 degrees.
      const [width, height] = [to.x - from.x, to.y - from.y]
      Object.assign(this.element.style, {
        left: `${from.x}px`,
        top: `${from.y}px`,
        width: `${Math.hypot(width, height)}px`,
        transform: `rotate(${Math.atan2(height, width)}rad)`,
      })
    }
  }

  class DirectionsService {
    /** All places have a road between them. */
    async route(request) {
      // The renderer reads both ends from this request, so they must be positions with lat and
      // lng.
      return { request }
    }
  }

  class Geocoder {
    /** Only "nowhere" is no place. */
    async geocode({ address }) {
      if (address === 'nowhere') throw Object.assign(new Error('There is no such place'), { code: 'ZERO_RESULTS' })
      return { results: [{ geometry: { location: { toJSON: () => place } } }] }
    }
  }

  const TravelMode = { DRIVING: 'DRIVING' }
  const services = { DirectionsRenderer, DirectionsService, Geocoder, TravelMode }
  // Any library that is asked for is this same object.
  const maps = { Map, Marker, ...services, importLibrary: async () => maps }
  window.google = { ...window.google, maps }
  // Calls the function that the script's address names in "callback". It comes last because that
  // function may use google.maps at once, and currentScript is set only while the script first
  // runs.
  window[new URL(document.currentScript.src).searchParams.get('callback')]()
})()

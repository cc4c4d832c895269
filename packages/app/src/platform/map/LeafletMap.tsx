/*
 * Draws the map in browsers with Leaflet, which owns the page elements inside the frame, while
 * React supplies the frame and what the pins show. An effect opens the map once the frame exists
 * and keeps it in state. The render after that mounts the pins, and the effects for the scale, the
 * customer's dot and the circle can then add their layers; each takes its own away in its cleanup.
 * Leaflet's events go back to the caller as plain positions and areas.
 */
import 'leaflet/dist/leaflet.css';
import Leaflet from 'leaflet';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type FocusEvent,
  type KeyboardEvent,
} from 'react';
import { createPortal } from 'react-dom';
import { readTag } from '../readTag';
import type { Position } from '../position';
import type { MapArea, MapMarker, MapProps } from './types';

const positionOf = ({ lat, lng }: Leaflet.LatLng): Position => ({ lat, lng });

/**
 * Half of the span lies on each side of the middle: a span of 2 around latitude 10 reaches from 9
 * to 11.
 */
const boundsOf = ({ lat, lng }: Position, span: number) =>
  Leaflet.latLngBounds([lat - span / 2, lng - span / 2], [lat + span / 2, lng + span / 2]);

function areaOf(map: Leaflet.Map): MapArea {
  const view = map.getBounds();
  return {
    north: view.getNorth(),
    south: view.getSouth(),
    east: view.getEast(),
    west: view.getWest(),
    zoom: map.getZoom(),
  };
}

/** A plain grid below the map's pictures: where none load, the customer still sees the map move. */
const Grid = Leaflet.GridLayer.extend({
  createTile() {
    const square = document.createElement('div');
    square.style.cssText = 'background: #eef0ec; outline: 1px solid #dfe3dc';
    return square;
  },
}) as new () => Leaflet.GridLayer;

/** Below this zoom the whole world would be smaller than the screen. */
const leastZoom = 3;

export function LeafletMap({ ref, label, start, span, circle, markers = [], ...props }: MapProps) {
  const { showsCustomer = false, showsScale = false } = props;
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet.Map>();

  // Effect events read the latest props without being dependencies, so a new callback or start
  // doesn't open the map again. With a `zoomSnap` of 0 the zoom may be a fraction, and the span
  // fits the frame without being rounded to a whole step.
  const open = useEffectEvent((element: HTMLElement) =>
    Leaflet.map(element, {
      zoomControl: false,
      attributionControl: false,
      zoomSnap: 0,
      minZoom: leastZoom,
    }).fitBounds(boundsOf(start, span)),
  );
  const move = useEffectEvent((middle: Position) => props.onMove?.(middle));
  const rest = useEffectEvent((area: MapArea) => props.onRest?.(area));
  const press = useEffectEvent((place: Position) => props.onPress?.(place));

  useEffect(() => {
    const element = frame.current;
    if (!element) return;
    const opened = open(element);
    opened.addLayer(new Grid());
    const tiles = readTag('MAP_TILES_URL');
    if (tiles) opened.addLayer(Leaflet.tileLayer(tiles));
    opened.on('move', () => move(positionOf(opened.getCenter())));
    opened.on('moveend', () => rest(areaOf(opened)));
    opened.on('click', ({ latlng }) => press(positionOf(latlng)));
    // Leaflet remembers the size of its container and has to be told to measure it again.
    const resizing = new ResizeObserver(() => opened.invalidateSize());
    resizing.observe(element);
    setMap(opened);
    // The first view was set before the listeners were added, so its `moveend` went unheard. This
    // call reports the opening area instead.
    rest(areaOf(opened));
    return () => {
      // The observer goes first, so that no change of size reaches a map that has been removed.
      resizing.disconnect();
      opened.remove();
    };
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      // Leaflet counts in seconds: 500 milliseconds become 0.5, and 0 jumps there without an
      // animation. Without a width the map also goes back to the zoom of `span`. Before the map is
      // open, the call does nothing.
      moveTo: (place, duration, width = span) =>
        map?.flyToBounds(boundsOf(place, width), { animate: duration > 0, duration: duration / 1000 }),
    }),
    [map, span],
  );

  useEffect(() => {
    if (!map || !showsScale) return;
    const scale = Leaflet.control.scale({ imperial: false }).addTo(map);
    return () => void scale.remove();
  }, [map, showsScale]);

  useEffect(() => (map && showsCustomer ? followCustomer(map) : undefined), [map, showsCustomer]);

  // as a text, so that the circle is only drawn again when one of its values has changed
  const area = circle && JSON.stringify(circle);
  useEffect(() => {
    if (!map || !area) return;
    const { center, radius, color, borderColor } = JSON.parse(area) as NonNullable<typeof circle>;
    const drawn = Leaflet.circle(center, {
      radius,
      fillColor: color,
      fillOpacity: 1,
      color: borderColor,
      weight: 1,
      interactive: false,
    }).addTo(map);
    return () => void drawn.remove();
  }, [map, area]);

  return (
    <div
      ref={frame}
      role="application"
      aria-label={label}
      style={{ position: 'absolute', inset: 0, zIndex: 0 }}
    >
      {map && markers.map((marker) => <Pin key={marker.id} map={map} {...marker} />)}
    </div>
  );
}

/** Shows the customer's position as a dot. */
function followCustomer(map: Leaflet.Map) {
  const dot = Leaflet.circleMarker([0, 0], {
    radius: 8,
    weight: 3,
    color: '#fff',
    fillColor: '#1A73E8',
    fillOpacity: 1,
    interactive: false,
  });
  // The dot isn't on the map until the first position arrives. Adding it again with each later
  // position changes nothing, and after an error has removed it, the next position brings it back.
  const watch = navigator.geolocation.watchPosition(
    ({ coords }) => dot.setLatLng([coords.latitude, coords.longitude]).addTo(map),
    () => dot.remove(),
  );
  return () => {
    navigator.geolocation.clearWatch(watch);
    dot.remove();
  };
}

/**
 * Pins stay live elements here, so nobody needs to know when a picture has been drawn.
 */
const ignore = () => {};

/** A focused pin is moved at least this far away from the map's edges. */
const leastMargin: Leaflet.PointTuple = [60, 80];

function Pin({ map, place, picture, anchor, label, onPress }: MapMarker & { map: Leaflet.Map }) {
  // Taken apart into numbers, so that a new object with the same coordinates doesn't replace the
  // marker.
  const { lat, lng } = place;
  // One element for the pin's whole life: Leaflet puts it into the marker, and React draws into it
  // through the portal. A new picture therefore needs no new marker.
  const [box] = useState(() => document.createElement('div'));
  const press = useEffectEvent(() => onPress?.());
  const isButton = Boolean(label);

  // It must be a layout effect: its cleanup runs while the focused button is still in the box.
  // That of a plain effect would come after React has taken the button out, and the focus would be
  // lost.
  useLayoutEffect(() => {
    const icon = Leaflet.divIcon({ html: box, className: '', iconSize: [0, 0] });
    const pin = Leaflet.marker([lat, lng], { icon, keyboard: false, interactive: isButton }).addTo(map);
    // Leaflet's own click event isn't sent at the end of a drag, unlike the browser's
    pin.on('click', () => press());
    return () => {
      // When a key opens a cluster of pins, the focused pin disappears. The map takes the focus, so that the next Tab
      // reaches the pins of that cluster.
      if (box.contains(document.activeElement)) map.getContainer().focus({ preventScroll: true });
      pin.remove();
    };
  }, [map, box, lat, lng, isButton]);

  const button = {
    role: 'button',
    'aria-label': label,
    tabIndex: 0,
    // Only a focus that the browser makes visible, as after Tab, moves the map. A press with the
    // mouse leaves it where it is.
    onFocus: ({ target }: FocusEvent) =>
      target.matches(':focus-visible') && map.panInside([lat, lng], { padding: leastMargin }),
    // A div gets no click from the keyboard, even with the role of a button. Preventing the
    // default keeps the space key from scrolling the page.
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onPress?.();
    },
  };
  // The box has its top left corner at the place. A picture 40 wide and 50 high moves 20 to the
  // left, and 50 up to stand on the place or 25 up to be centred on it.
  const shift = anchor === 'middle' ? '-50%' : '-100%';
  return createPortal(
    <div {...(isButton && button)} style={{ position: 'absolute', transform: `translate(-50%, ${shift})` }}>
      {typeof picture === 'function' ? picture(ignore) : picture}
    </div>,
    box,
  );
}

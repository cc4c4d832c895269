import 'leaflet/dist/leaflet.css';
import Leaflet from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { readTag } from '../readTag';
import type { Position } from '../position';
import type { MapMarker, MapProps } from './types';

const positionOf = ({ lat, lng }: Leaflet.LatLng): Position => ({ lat, lng });

const boundsOf = ({ lat, lng }: Position, span: number) =>
  Leaflet.latLngBounds([lat - span / 2, lng - span / 2], [lat + span / 2, lng + span / 2]);

/** Squares that move with the map, so that it can be dragged where no tiles come. */
const Grid = Leaflet.GridLayer.extend({
  createTile() {
    const square = document.createElement('div');
    square.style.cssText = 'background: #eef0ec; outline: 1px solid #dfe3dc';
    return square;
  },
}) as new () => Leaflet.GridLayer;

export function LeafletMap({ ref, label, start, span, circle, markers = [], onMove, onPress }: MapProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet.Map>();

  const open = useEffectEvent((element: HTMLElement) =>
    Leaflet.map(element, { zoomControl: false, attributionControl: false, zoomSnap: 0 }).fitBounds(
      boundsOf(start, span),
    ),
  );
  const move = useEffectEvent((middle: Position) => onMove?.(middle));
  const press = useEffectEvent((place: Position) => onPress?.(place));

  useEffect(() => {
    const element = frame.current;
    if (!element) return;
    const opened = open(element);
    opened.addLayer(new Grid());
    const tiles = readTag('MAP_TILES_URL');
    if (tiles) opened.addLayer(Leaflet.tileLayer(tiles));
    opened.on('move', () => move(positionOf(opened.getCenter())));
    opened.on('click', ({ latlng }) => press(positionOf(latlng)));
    const resizing = new ResizeObserver(() => opened.invalidateSize());
    resizing.observe(element);
    setMap(opened);
    return () => {
      resizing.disconnect();
      opened.remove();
    };
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      moveTo: (place, duration) =>
        map?.flyToBounds(boundsOf(place, span), { animate: duration > 0, duration: duration / 1000 }),
    }),
    [map, span],
  );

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

function Pin({ map, place: { lat, lng }, picture }: MapMarker & { map: Leaflet.Map }) {
  const [element] = useState(() => {
    const box = document.createElement('div');
    box.style.cssText = 'position: absolute; transform: translate(-50%, -100%)';
    return box;
  });

  useEffect(() => {
    const icon = Leaflet.divIcon({ html: element, className: '', iconSize: [0, 0] });
    const pin = Leaflet.marker([lat, lng], { icon, interactive: false, keyboard: false }).addTo(map);
    return () => void pin.remove();
  }, [map, element, lat, lng]);

  return createPortal(picture, element);
}

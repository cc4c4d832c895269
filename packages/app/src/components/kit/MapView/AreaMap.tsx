import { Map } from '~/platform/map/Map';
import type { MapProps } from '~/platform/map/types';
import { useTheme } from '~/theme/ThemeContext';
import { textOf } from '../Text/Text';
import { ALLOWED_DISTANCE, LOCATION_DELTA } from './allowedArea';

/** A map that opens on a place, with a circle around the area in which another point may be chosen. */
export function AreaMap(props: Omit<MapProps, 'span' | 'circle' | 'label'>) {
  const { circleColor, circleBorder } = useTheme().screens.addressMap;
  return (
    <Map
      {...props}
      label={textOf('component.map_view.title')}
      span={LOCATION_DELTA}
      circle={{
        center: props.start,
        radius: ALLOWED_DISTANCE,
        color: circleColor,
        borderColor: circleBorder,
      }}
    />
  );
}

export { Circle, G, Path, Rect, Svg, SvgXml, type NumberProp, type SvgProps } from 'react-native-svg';

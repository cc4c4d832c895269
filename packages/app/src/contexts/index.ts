// The hooks that hold or fetch data, for screens. Modules below the screens import each its own.
export { useEnableSales, useReactiveState } from '../client/useReactiveState';
export { useCustomState } from '../hooks/useCustomState';
export { useMutationResponse, useQueryResponse } from '../hooks/useResponse';
export { useSelectedStore, useSelectedUnit } from './selection/selection';
export { useTrackUserClick } from './tracking/trackUser';

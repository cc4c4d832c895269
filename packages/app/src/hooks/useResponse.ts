import type { ErrorLike } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';

interface Result<Data> {
  loading: boolean;
  error?: ErrorLike;
  data?: Data | null;
}

interface Handlers<Data> {
  onSuccess?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
}

function tell<Data>({ loading, error, data }: Result<Data>, { onSuccess, onError }: Handlers<Data>) {
  if (loading) return;
  if (error) onError?.(error);
  if (data) onSuccess?.(data);
}

/** Calls a handler once for each result of a mutation. */
export function useMutationResponse<Data>(result: Result<Data>, handlers: Handlers<Data>) {
  const settle = useEffectEvent(() => tell(result, handlers));
  useEffect(() => settle(), [result.loading]);
}

/** Calls a handler for each result of a query, and again when other data arrives. */
export function useQueryResponse<Data>(result: Result<Data>, handlers: Handlers<Data>) {
  const settle = useEffectEvent(() => tell(result, handlers));
  useEffect(() => settle(), [result.loading, result.data]);
}

/*
 * Wraps a screen's loader in a component that shows a placeholder until the code is there. The
 * placeholder is also attached to the result as a property, so it can be used without loading the
 * screen.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { lateComponent } from '~/hooks/lateComponent';

/** A screen whose code is loaded when it is first opened. The placeholder shows meanwhile. */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder: ComponentType = Loading,
) => Object.assign(lateComponent(load, Placeholder), { Placeholder });

function Loading() {
  const { isOnline } = useConnection();
  // Only an explicit false counts as offline. While the state is unknown, the spinner shows.
  if (isOnline === false) return <NoConnection />;
  return (
    <View style={styles.loading}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

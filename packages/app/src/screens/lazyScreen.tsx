import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoConnection } from '../components/NoConnection/NoConnection';
import { Spinner } from '../components/Spinner/Spinner';
import { useConnection } from '../contexts/connection/ConnectionProvider';
import { loadCode } from '../utils/loadCode';

/** A screen whose code is loaded when it is first opened, and asked for again should that fail. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);

    useEffect(
      () => (loaded ? undefined : loadCode(load, (screen) => setScreen(() => (loaded = screen)))),
      [],
    );

    return Screen ? <Screen {...props} /> : <Loading />;
  };
}

function Loading() {
  const { isOnline } = useConnection();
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

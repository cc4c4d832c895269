import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen, type ScreenProps } from '~/components/frame/Screen/Screen';
import { Text } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { space } from '~/theme/tokens';

type StepScreenProps = Pick<ScreenProps, 'scrollViewRef' | 'Footer' | 'children'> & {
  /** The heading that asks the customer for a choice. */
  question?: string;
  /** They show the customer's data, too. */
  sheets: ReactNode;
};

/** The frame of a checkout's step: one question, and cards to answer it. */
export function StepScreen({ question, sheets, children, ...screen }: StepScreenProps) {
  const { isLoggedIn } = useConsumer();
  if (!isLoggedIn) return <NotLoggedInScreen bgStatusBar="client.primary.backgroundColor" />;
  return (
    <>
      <Screen
        {...screen}
        bgStatusBar="client.primary.backgroundColor"
        backgroundColor="backgroundDefault"
        ScrollViewProps={{ contentContainerStyle: styles.content }}
      >
        {question ? (
          <Text role="heading" fontSize="md" textAlign="center">
            {question}
          </Text>
        ) : null}
        {children}
      </Screen>
      {sheets}
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: space.t4, gap: space.t3 } });

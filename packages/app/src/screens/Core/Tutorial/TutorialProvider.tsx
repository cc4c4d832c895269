/*
 * Gathers the slides, the kind of visit and the retailer's abilities into one value that the
 * tutorial's screen and buttons share. The route's params decide whether this is a first visit and
 * on which slide to open; the configuration decides which ways of shopping are on offer.
 */
import { createContext, useContext, useMemo, type PropsWithChildren } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { hasClub, hasShop } from '~/contexts/app/appType';
import { useTutorialQuery } from '~/graphql/config/tutorial';
import { isOn } from '~/navigation/routeParams';
import { useNavigator } from '~/navigation/useNavigator';
import { translate } from '~/i18n/translate';
import { useStartChoice } from './useStartChoice';

/** An empty slide for the buttons, if the retailer has no slides or they fail to load. */
const blank = [{ title: '', text: '', image: '' }];

function useTutorialValue() {
  const { back, params } = useNavigator<'how_app_works'>();
  const { configuration } = useApp();
  const { showSnackbar } = useSnackBar();
  const { handleBuyOnline, handleBuyInPlace, loadingOnline } = useStartChoice();
  const { data, loading } = useTutorialQuery({
    fetchPolicy: 'no-cache',
    // The customer sees the error and still gets the blank slide with the buttons, so a failed
    // request doesn't block the start.
    onError: () => showSnackbar(translate('errors.unexpected'), 'danger'),
  });
  const slides = data?.tutorial?.length ? data.tutorial : blank;
  // Without the param it counts as a first visit.
  const isFirstTime = isOn(params?.firstTime ?? true);
  const sells = hasShop(configuration);
  const rewards = hasClub(configuration);

  // Where the retailer has both a shop and a club, a first visit shows two buttons that bypass
  // this function.
  function handleFinishTutorial() {
    if (!isFirstTime) back();
    else if (sells) handleBuyOnline();
    else if (rewards) handleBuyInPlace();
  }

  return {
    isFirstTime,
    steps: useMemo(() => (loading ? [] : slides), [loading, slides]),
    loading,
    loadingOnline,
    currentStepIndex: isOn(params?.lastStep) ? slides.length - 1 : 0,
    canChooseStoreType: sells && rewards,
    handleBuyInPlace,
    handleBuyOnline,
    handleFinishTutorial,
  };
}

/**
 * The empty default means that a component outside the provider reads undefined for every field.
 */
const TutorialContext = createContext({} as ReturnType<typeof useTutorialValue>);

export const useTutorial = () => useContext(TutorialContext);

/** Holds the retailer's slides and the actions of the last one. */
export const TutorialProvider = ({ children }: PropsWithChildren) => (
  <TutorialContext value={useTutorialValue()}>{children}</TutorialContext>
);

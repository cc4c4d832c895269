import { NetworkStatus, type ErrorLike } from '@apollo/client';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
  type PropsWithChildren,
} from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedFlagIdReactiveVar } from '~/client/variables';
import { useCheckUpdateQuery } from '~/graphql/config/checkUpdate';
import { useCompanyQuery } from '~/graphql/config/company';
import { useConfigurationQuery } from '~/graphql/config/configuration';
import { useLoyaltyTermsQuery } from '~/graphql/consumer/loyaltyTerms';
import { useAppReview } from '~/hooks/useAppReview';
import { onForegroundChange } from '~/platform/appState';
import { useAskAgain } from '../connection/useAskAgain';
import { appTypeOf, hasShop, IAppType } from './appType';
import { hasAppStore, installedApp } from './installedApp';

const logAs = (text: string) => (error: ErrorLike) => console.warn(text, error);

/** What a query received last: it outlives a later failure, and stays until the next answer has arrived. */
const lastOf = <Data,>({ data, previousData }: { data?: Data; previousData?: Data }) => data ?? previousData;

const ignore = () => {}; // each query tells of its own failure

function useRetailer() {
  const [retailerFlagId] = useReactiveState(selectedFlagIdReactiveVar);
  const configurationQuery = useConfigurationQuery({
    variables: { retailerFlagId },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-and-network',
    // without it, an answer that equals the last one would leave the query loading
    notifyOnNetworkStatusChange: true,
    onError: logAs('error getting config'),
  });
  const configuration = lastOf(configurationQuery)?.configuration ?? null;

  const needsCompany = hasShop(configuration);
  const companyQuery = useCompanyQuery({
    skip: !needsCompany,
    fetchPolicy: 'cache-and-network', // that of the last run counts until there is another
    notifyOnNetworkStatusChange: false,
    onError: logAs('error getting company'),
  });
  const company = (needsCompany && lastOf(companyQuery)?.company) || undefined;

  const appType = appTypeOf({
    configuration,
    company,
    isLoadingCompany: companyQuery.loading && !company,
  });

  // asking again after a failure changes nothing until the answer is there
  const isAskingFirst =
    configurationQuery.loading && configurationQuery.networkStatus !== NetworkStatus.refetch;
  const hasNoConfiguration = !isAskingFirst && !configurationQuery.data?.configuration;
  const hasNoCompany = needsCompany && Boolean(companyQuery.error);
  const { refetch: refetchConfig } = configurationQuery;
  const { refetch: refetchCompany } = companyQuery;
  // a closed retailer may open again at any time
  const isClosed = appType === IAppType.Unavailable;
  const lacksConfiguration = hasNoConfiguration || isClosed;
  const lacksCompany = hasNoCompany || (isClosed && needsCompany);
  const askForMissing = useCallback(async () => {
    // a phone's engine may lack `Promise.allSettled`
    await Promise.all([
      lacksConfiguration && refetchConfig().catch(ignore),
      lacksCompany && refetchCompany().catch(ignore),
    ]);
  }, [lacksConfiguration, lacksCompany, refetchConfig, refetchCompany]);

  return {
    configuration,
    isLoadingConfigs: configurationQuery.loading,
    company,
    appType,
    refetchConfig,
    isIncomplete: hasNoConfiguration || hasNoCompany,
    askForMissing,
  };
}

function useAppValue() {
  const { isIncomplete, askForMissing, ...retailer } = useRetailer();
  const { configuration, isLoadingConfigs, company, appType, refetchConfig } = retailer;
  const hasNothingToShow = appType === IAppType.Loading || appType === IAppType.Unavailable;
  const hasFailedToStart = isIncomplete && hasNothingToShow;

  const termsQuery = useLoyaltyTermsQuery({
    nextFetchPolicy: 'network-only',
    onError: logAs('error getting terms'),
  });
  const loyaltyTerms = lastOf(termsQuery)?.terms;
  const { refetch: refetchTerms } = termsQuery;
  const askForTerms = useCallback(async () => (await refetchTerms()).data?.terms, [refetchTerms]);
  const hasNoTermsAnswer = loyaltyTerms === undefined && Boolean(termsQuery.error);
  useAskAgain(hasNoTermsAnswer, () => askForTerms().catch(ignore));

  const [variables] = useState(installedApp);
  const updateQuery = useCheckUpdateQuery({ variables, skip: !hasAppStore });
  const updateCheck = lastOf(updateQuery)?.checkUpdate ?? undefined;

  const { setInitialInstallDate } = useAppReview();
  useEffect(() => {
    if (hasAppStore) void setInitialInstallDate();
  }, [setInitialInstallDate]);

  useAskAgain(isIncomplete, askForMissing);

  const returnToForeground = useEffectEvent(() => {
    void askForMissing();
    askForTerms().catch(ignore);
    if (hasAppStore) updateQuery.refetch().catch(ignore);
  });
  useEffect(() => onForegroundChange((inForeground) => inForeground && returnToForeground()), []);

  return useMemo(
    () => ({
      configuration,
      isLoadingConfigs,
      company,
      /** Null where the retailer has none, and missing until that is known. */
      loyaltyTerms,
      askForTerms,
      updateCheck,
      appType,
      refetchConfig,
      /** There is no app to show, because an answer failed. It is asked for again by itself, too. */
      hasFailedToStart,
      tryAgain: askForMissing,
    }),
    [
      configuration,
      isLoadingConfigs,
      company,
      loyaltyTerms,
      askForTerms,
      updateCheck,
      appType,
      refetchConfig,
      hasFailedToStart,
      askForMissing,
    ],
  );
}

type AppValue = ReturnType<typeof useAppValue>;

const AppContext = createContext<Partial<AppValue>>({});

/** What the server says about the retailer, and which halves of the app follow from it. */
export const AppProvider = ({ children }: PropsWithChildren) => (
  <AppContext value={useAppValue()}>{children}</AppContext>
);

export const useApp = () => useContext(AppContext);

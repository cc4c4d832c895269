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

/** The last data that a query received. They stay through a later failure, and until the next answer arrives. */
const lastOf = <Data,>({ data, previousData }: { data?: Data; previousData?: Data }) => data ?? previousData;

const ignore = () => {}; // each query logs its own failure

function useRetailer() {
  const [retailerFlagId] = useReactiveState(selectedFlagIdReactiveVar);
  const configurationQuery = useConfigurationQuery({
    variables: { retailerFlagId },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-and-network',
    // otherwise the query would stay loading after an answer that equals the last one
    notifyOnNetworkStatusChange: true,
    onError: logAs('error getting config'),
  });
  const configuration = lastOf(configurationQuery)?.configuration ?? null;

  const needsCompany = hasShop(configuration);
  const companyQuery = useCompanyQuery({
    skip: !needsCompany,
    fetchPolicy: 'cache-and-network', // the company of the last run is used until the answer arrives
    notifyOnNetworkStatusChange: false,
    onError: logAs('error getting company'),
  });
  const company = (needsCompany && lastOf(companyQuery)?.company) || undefined;

  const appType = appTypeOf({
    configuration,
    company,
    isLoadingCompany: companyQuery.loading && !company,
  });

  // a refetch after a failure is not loading: the failure stays until an answer arrives
  const isLoadingAnew =
    configurationQuery.loading && configurationQuery.networkStatus !== NetworkStatus.refetch;
  const hasNoConfiguration = !isLoadingAnew && !configurationQuery.data?.configuration;
  const hasNoCompany = needsCompany && Boolean(companyQuery.error);
  const { refetch: refetchConfig } = configurationQuery;
  const { refetch: refetchCompany } = companyQuery;
  // a closed retailer may open again at any time
  const isClosed = appType === IAppType.Unavailable;
  const lacksConfiguration = hasNoConfiguration || isClosed;
  const lacksCompany = hasNoCompany || (isClosed && needsCompany);
  const askForMissing = useCallback(async () => {
    // not every phone's JavaScript engine has `Promise.allSettled`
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
  const { refetch: refetchUpdate } = updateQuery;
  // only this answer tells whether other requests fail because the app is too old
  const hasNoUpdateAnswer = !updateCheck && Boolean(updateQuery.error);
  useAskAgain(hasNoUpdateAnswer, () => refetchUpdate().catch(ignore));

  const { setInitialInstallDate } = useAppReview();
  useEffect(() => {
    if (hasAppStore) void setInitialInstallDate();
  }, [setInitialInstallDate]);

  useAskAgain(isIncomplete, askForMissing);

  const returnToForeground = useEffectEvent(() => {
    void askForMissing();
    askForTerms().catch(ignore);
    if (hasAppStore) refetchUpdate().catch(ignore);
  });
  useEffect(() => onForegroundChange((inForeground) => inForeground && returnToForeground()), []);

  return useMemo(
    () => ({
      configuration,
      isLoadingConfigs,
      company,
      /** Null if the retailer has no terms, undefined until that is known. */
      loyaltyTerms,
      askForTerms,
      updateCheck,
      appType,
      refetchConfig,
      /** The app can't start because a request failed. The request is also repeated without `tryAgain`. */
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

/** Loads the retailer's configuration, company and terms, and tells whether the app has a shop, a club or both. */
export const AppProvider = ({ children }: PropsWithChildren) => (
  <AppContext value={useAppValue()}>{children}</AppContext>
);

export const useApp = () => useContext(AppContext);

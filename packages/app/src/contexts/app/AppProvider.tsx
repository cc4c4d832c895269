import type { ErrorLike } from '@apollo/client';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
  type PropsWithChildren,
} from 'react';
import { useReactiveState } from '../../client/useReactiveState';
import { selectedFlagIdReactiveVar } from '../../client/variables';
import { useCheckUpdateQuery } from '../../graphql/config/checkUpdate';
import { useCompanyQuery } from '../../graphql/config/company';
import { useConfigurationQuery } from '../../graphql/config/configuration';
import { useLoyaltyTermsQuery } from '../../graphql/consumer/loyaltyTerms';
import { onForegroundChange } from '../../platform/appState';
import { useConnection } from '../connection/ConnectionProvider';
import { appTypeOf, hasShop } from './appType';
import { hasAppStore, installedApp } from './installedApp';

const askAgainInterval = 10_000;

const logAs = (text: string) => (error: ErrorLike) => console.warn(text, error);

/** What a query received last: it outlives a later failure, and stays until the next answer has arrived. */
const lastOf = <Data,>({ data, previousData }: { data?: Data; previousData?: Data }) => data ?? previousData;

function useRetailer() {
  const [retailerFlagId] = useReactiveState(selectedFlagIdReactiveVar);
  const configurationQuery = useConfigurationQuery({
    variables: { retailerFlagId },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: false, // asking again after a failure changes nothing until the answer is there
    onError: logAs('error getting config'),
  });
  const configuration = lastOf(configurationQuery)?.configuration ?? null;

  const needsCompany = hasShop(configuration);
  const companyQuery = useCompanyQuery({
    skip: !needsCompany,
    notifyOnNetworkStatusChange: false,
    onError: logAs('error getting company'),
  });
  const company = (needsCompany && lastOf(companyQuery)?.company) || undefined;

  const isMissingConfiguration = !configurationQuery.loading && !configurationQuery.data?.configuration;
  const isMissingCompany = needsCompany && Boolean(companyQuery.error);

  const { refetch: refetchConfig } = configurationQuery;
  const { refetch: refetchCompany } = companyQuery;

  return {
    configuration,
    isLoadingConfigs: configurationQuery.loading,
    company,
    appType: appTypeOf({ configuration, company, isLoadingCompany: companyQuery.loading && !company }),
    refetchConfig,
    isMissingSomething: isMissingConfiguration || isMissingCompany,
    async askForMissing() {
      if (isMissingConfiguration) await refetchConfig();
      if (isMissingCompany) await refetchCompany();
    },
  };
}

const ignore = () => {}; // each query tells of its own failure

function useAppValue() {
  const { isOnline = true } = useConnection();
  const { askForMissing, isMissingSomething, ...retailer } = useRetailer();
  const { configuration, isLoadingConfigs, company, appType, refetchConfig } = retailer;

  const termsQuery = useLoyaltyTermsQuery({
    nextFetchPolicy: 'network-only',
    onError: logAs('error getting terms'),
  });
  const loyaltyTerms = lastOf(termsQuery)?.terms ?? undefined;

  const [variables] = useState(installedApp);
  const updateQuery = useCheckUpdateQuery({ variables, skip: !hasAppStore });
  const updateCheck = lastOf(updateQuery)?.checkUpdate ?? undefined;

  const askAgain = useEffectEvent(() => void askForMissing().catch(ignore));
  useEffect(() => {
    if (isOnline) askAgain();
  }, [isOnline]);
  useEffect(() => {
    if (!isMissingSomething || !isOnline) return;
    const timer = setInterval(() => askAgain(), askAgainInterval);
    return () => clearInterval(timer);
  }, [isMissingSomething, isOnline]);

  const returnToForeground = useEffectEvent(() => {
    askAgain();
    termsQuery.refetch().catch(ignore);
    if (hasAppStore) updateQuery.refetch().catch(ignore);
  });
  useEffect(() => onForegroundChange((inForeground) => inForeground && returnToForeground()), []);

  return useMemo(
    () => ({
      configuration,
      isLoadingConfigs,
      company,
      loyaltyTerms,
      updateCheck,
      appType,
      refetchConfig,
      /** The configuration or the company couldn't be had; it is asked for again until it is there. */
      isMissingSomething,
    }),
    [
      configuration,
      isLoadingConfigs,
      company,
      loyaltyTerms,
      updateCheck,
      appType,
      refetchConfig,
      isMissingSomething,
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

import { graphql, queryHook, queryRunner } from '../graphql';

export const BASIC_CONFIGS_QUERY = graphql(`
  query BasicConfigs {
    company {
      domain
      contactEmail
      numberOfActiveStores
      filterByGeoLocalization
      hasStoresWithDelivery
      hasStoresWithPickUp
      googleApiKey
      googleApiKeyWeb
      useGooglePlaces
      scriptAnalytics
      scriptFacebookPixel
      scriptChat
      logoMobile
      logo
      favicon
      linkAppAndroid
      linkAppIos
      facebookAddress
      twitterAddress
      youtubeAddress
      instagramAddress
      productObservationTag
      phygitalDomain
    }
    configuration {
      accountId
      webview
      banner
      contacts {
        phones
        emails
      }
      points {
        end_date
        rate
        duration {
          scale
          amount
        }
      }
      cashback {
        end_date
        observation
      }
      login_configuration {
        accepts_legal_person
      }
      sharing(interpolated: true) {
        list {
          header
          footer
        }
      }
      club {
        app {
          active
        }
        web {
          active
        }
      }
      ecommerce {
        app {
          active
        }
        web {
          active
        }
      }
      club_active
      ecommerce_active
      consumerApp {
        assets {
          colors {
            primary
            primaryText
            secondary
            secondaryText
          }
          app {
            colors {
              primary
              primaryText
              primaryDark
              primaryTextDark
              primaryLight
              primaryTextLight
              secondary
              secondaryText
              secondaryDark
              secondaryTextDark
              secondaryLight
              secondaryTextLight
              splash
              composition {
                components {
                  name
                  value
                }
                general
              }
            }
            images {
              masterIconNavbar
            }
          }
          web {
            colors {
              primary
              primaryText
              primaryDark
              primaryTextDark
              primaryLight
              primaryTextLight
              secondary
              secondaryText
              secondaryDark
              secondaryTextDark
              secondaryLight
              secondaryTextLight
              composition {
                components {
                  name
                  value
                }
                general
              }
            }
          }
        }
      }
      modules {
        points {
          active
        }
        cashback {
          active
        }
        advanced_discounts {
          active
        }
        cashback_percentage {
          active
        }
      }
    }
  }
`);

export const useBasicConfigsQuery = queryHook(BASIC_CONFIGS_QUERY);
export const ssrBasicConfigsQuery = queryRunner(BASIC_CONFIGS_QUERY);

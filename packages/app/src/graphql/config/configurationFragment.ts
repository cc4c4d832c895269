/*
 * Holds the bulk of the configuration fields as a fragment, which can't run by itself: a query has
 * to spread it and list it among its fragments, as the Configuration query does.
 */
import { graphql } from '../graphql';

/**
 * Fields have no aliases, so results keep the schema's mix of styles, such as login_configuration
 * beside consumerApp. A query may select consumerApp again to add a field, and GraphQL merges both
 * selections into one object. The argument of sharing is fixed here, so a document that spreads
 * this fragment can't also select sharing with another argument under the same name. The app and
 * web colours are separate selections: splash, for example, is asked for the app only, so a new
 * colour must be added to each that needs it.
 */
export const CONFIGURATION_FRAGMENT = graphql(`
  fragment ConfigurationFragment on Configuration {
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
`);

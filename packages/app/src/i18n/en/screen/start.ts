/**
 * English texts for states that interrupt or precede normal use: an outage, the tutorial, a lost
 * connection and a required update. Each export stands alone, and none takes a placeholder, so
 * they can be shown without any data.
 */
export const unavailable = {
  title: 'System temporarily unavailable',
  subtitle: "We'll be back soon. If you need anything, talk to us.",
};

export const tutorial = {
  title: 'Tutorial',
  buy_online: 'Buy online',
  physical_store_offers: 'View physical store offers',
  finish_tutorial: 'Finish tutorial',
  back_button: 'Back',
};

export const noConnection = {
  title: 'You have no connection',
  subtitle: 'When the connection restored, the screen will be reload.',
  trying: 'Trying to reconnect',
};

export const update = {
  title: 'Update required',
  message:
    'A new version of the app is available. You need to update the app to be able to use all features.',
  button: 'Update',
};

export const codePush = {
  title: 'Update',
};

// Holds two empty event type maps, in which lookups find nothing.
module.exports = { customDirectEventTypes: {}, customBubblingEventTypes: {} };

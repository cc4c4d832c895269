// Exports two empty event type maps, so lookups find no entry.
module.exports = { customDirectEventTypes: {}, customBubblingEventTypes: {} };

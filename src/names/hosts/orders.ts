/** Begins the text by which "guide@drop" is asked for the state of an order; the order's id follows. */
export const ORDER_QUERY = 'queryPayOrder:';
export const ORDER_PAID = 1;

/**
 * Stands in for the publisher's object on the page of an H5 host. `user` in the page's address says who has logged in there;
 * whoever comes without it is the same guest each time.
 */
const user = new URLSearchParams(globalThis.location?.search).get('user') || 'guest';

globalThis.BXSDK = {
  login(done) {
    queueMicrotask(() => done({ token: user, user: { uid: user, uname: user }, gid: 'local', pid: 'h5' }));
  },
  createRole() {},
  entergame() {},
  roleLevelUp(_role, done) {
    done();
  },
  external(_options, done) {
    done({ isEnded: true });
  },
  /** Costs nothing: the local server pays every order by itself. */
  pay(order, onOk) {
    onOk?.({ orderId: order.doid });
  },
};

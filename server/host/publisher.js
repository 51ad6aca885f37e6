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
  pay(_order, _onOk, onFail) {
    onFail?.({ code: -1, msg: '本地页面不能付款' });
  },
};

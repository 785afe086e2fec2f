import { randomInt } from 'node:crypto';
import type { Member } from '../../mall/seed/members';
import { refuse } from '../../routing';
import { perShop } from '../../shop';
import { html, type Markup } from '../html';
import { empty, hiddenMobile, memberForm, memberPage } from '../parts';

const state = perShop(() => ({
  invoiceTitles: new Map<Member, string[]>(),
  /** The number that a member is about to bind, and the code sent to it. */
  bindings: new Map<Member, { mobile: string; code: string }>(),
}));

const form = (path: string, fields: Markup, action: string, below?: Markup) =>
  html`<form method="post" action="${path}"><main><section class="card fields">${fields}</section>${below}</main>
<div class="bottom-bar"><button class="wide strong">${action}</button></div></form>`;

const passwordField = (label: string, name: string) =>
  html`<label>${label}<input type="password" name="${name}" placeholder="请输入${label}" autocomplete="off"></label>`;

const checkPassword = (member: Member, password = '') => {
  if (password !== member.password) refuse('当前密码不正确');
};

export default [
  memberPage('/user/changepassword', '修改密码', ({ member }) => ({
    title: '修改密码',
    body: form(
      '/user/changepassword',
      html`${member.password && passwordField('当前密码', 'current')}${passwordField('新密码', 'next')}`,
      '保存',
    ),
  })),
  memberForm('/user/changepassword', ({ body: { current, next = '' }, member }) => {
    checkPassword(member, current);
    if (next.length < 8) refuse('新密码至少 8 位');
    member.password = next;
    return { toast: '密码已修改' };
  }),

  memberPage('/account/bindmobile', '绑定手机', ({ member, shop }) => {
    const binding = state(shop).bindings.get(member);
    return {
      title: '绑定手机',
      body: form(
        '/account/bindmobile',
        html`<label>当前手机<input value="${hiddenMobile(member.UserName)}" disabled></label>
<label>新手机号<input name="mobile" inputmode="numeric" value="${binding?.mobile}" placeholder="请输入新手机号"></label>
${binding && html`<label>验证码<input name="code" inputmode="numeric" placeholder="请输入短信验证码"></label>`}`,
        binding ? '确认绑定' : '获取验证码',
      ),
    };
  }),
  memberForm('/account/bindmobile', ({ body: { mobile = '', code }, member, shop }) => {
    if (!/^1\d{10}$/.test(mobile)) refuse('手机号码格式不对');
    if (shop.member(mobile)) refuse('该手机号已被使用');
    const { bindings } = state(shop);
    if (bindings.get(member)?.mobile !== mobile) {
      const sent = String(randomInt(100_000, 1_000_000));
      bindings.set(member, { mobile, code: sent });
      shop.send({ to: mobile, kind: 'sms', code: sent, text: `【澄醴阁】您正在更换手机号，验证码${sent}。` });
      return { toast: '短信验证码已发送' };
    }
    if (bindings.get(member)?.code !== code) refuse('短信验证码错误');
    bindings.delete(member);
    member.UserName = mobile;
    return { commands: [{ command: 'exitAccount' }, { command: 'closePage' }], leaves: true };
  }),

  memberPage('/account/CancelAccount', '注销账户', ({ member }) => ({
    title: '注销账户',
    body: form(
      '/account/CancelAccount',
      html`<label>账户<input value="${hiddenMobile(member.UserName)}" disabled></label>
${member.password && passwordField('当前密码', 'current')}`,
      '确认注销',
      html`<p class="promise">注销后，订单、积分与优惠券将一并失效，且无法恢复</p>`,
    ),
  })),
  memberForm('/account/CancelAccount', ({ body, member, shop }) => {
    checkPassword(member, body['current']);
    // The record stays, because account ids are counted from the list.
    Object.assign(member, { UserName: `closed-${member.AccountId}`, password: String(randomInt(2 ** 47)) });
    shop.send({ to: '客户服务部', kind: 'mail', text: `账户 ${member.AccountId} 已注销` });
    return { commands: [{ command: 'exitAccount' }, { command: 'closePage' }], leaves: true };
  }),

  memberPage('/account/InvoiceTitleManage', '发票抬头管理', ({ member, shop }) => ({
    title: '发票抬头管理',
    body: form(
      '/account/InvoiceTitleManage',
      html`<label>发票抬头<input name="title" maxlength="50" placeholder="个人姓名或单位名称"></label>`,
      '添加抬头',
      html`${state(shop)
        .invoiceTitles.get(member)
        ?.map(title => html`<section class="card"><div class="row">${title}</div></section>`)}`,
    ),
  })),
  memberForm('/account/InvoiceTitleManage', ({ body, member, shop }) => {
    const title = body['title']?.trim() || refuse('请填写发票抬头');
    const { invoiceTitles } = state(shop);
    invoiceTitles.set(member, [...new Set([...(invoiceTitles.get(member) ?? []), title])]);
    return { toast: '已保存' };
  }),

  memberPage('/account/companyInfo', '企业信息', () => ({
    title: '企业信息',
    body: empty('domain', '企业资料由您的客户经理维护，如需变更请联系客服'),
  })),
];

/**
 * Factories for action creators that differ only in their names. A page binds a feature's creators, its
 * workers put their actions, and its reducer switches on `type`.
 */
type Creator<Type extends string, Field extends string = never, Value = undefined> = (
  ...value: undefined extends Value ? [value?: Value] : [value: Value]
) => { type: Type } & { [Key in Field]: Value };

const creator = (type: string, field?: string) => (value?: unknown) =>
  field ? { type, [field]: value } : { type };

/** Every action that a group of creators makes. */
export type ActionsOf<Group extends Record<string, (...args: never[]) => object>> = ReturnType<
  Group[keyof Group]
>;

/** A start action, as its worker takes it. */
export interface Start<Params> {
  params: Params;
}

/** The callbacks that a screen passes in its params. */
export interface RequestCallbacks<Data = undefined> {
  callBackBeforeFn?: () => void;
  callBackIsRequestingFn?: () => void;
  callBackSuccessFn?: (...data: undefined extends Data ? [data?: Data] : [data: Data]) => void;
  callBackFailFn?: (message?: string) => void;
}

type RequestActions<Name extends string, Type extends string, Params, Data> = Record<
  `${Name}_requestStart`,
  Creator<`${Type}_REQUEST_START`, 'params', Params>
> &
  Record<`${Name}_isRequesting`, Creator<`${Type}_REQUEST_DOING`>> &
  Record<`${Name}_requestSuccess`, Creator<`${Type}_REQUEST_DONE`, 'responseData', Data>> &
  Record<`${Name}_requestError`, Creator<`${Type}_REQUEST_ERROR`, 'errorMessage', string | undefined>>;

/**
 * `requestActions<Params, Data>()('cartCount')` makes `cartCount_requestStart`, `cartCount_isRequesting`,
 * `cartCount_requestSuccess` and `cartCount_requestError`. Their types are `cartCount_REQUEST_START`, `_DOING`,
 * `_DONE` and `_ERROR`, or begin with the second name when there is one.
 */
export const requestActions =
  <Params = undefined, Data = undefined>() =>
  <Name extends string, Type extends string = Name>(name: Name, type?: Type) => {
    const request = `${type ?? name}_REQUEST`;
    return {
      [`${name}_requestStart`]: creator(`${request}_START`, 'params'),
      [`${name}_isRequesting`]: creator(`${request}_DOING`),
      [`${name}_requestSuccess`]: creator(`${request}_DONE`, 'responseData'),
      [`${name}_requestError`]: creator(`${request}_ERROR`, 'errorMessage'),
    } as RequestActions<Name, Type, Params, Data>;
  };

type SuffixedActions<Name extends string, Feature extends string, Params, Data> = Record<
  `${Name}_RequestStart`,
  Creator<`${Name}_RequestStart_${Feature}`, 'params', Params>
> &
  Record<`${Name}_RequestDoing`, Creator<`${Name}_RequestDoing_${Feature}`>> &
  Record<`${Name}_RequestDone`, Creator<`${Name}_RequestDone_${Feature}`, 'responseData', Data>> &
  Record<
    `${Name}_RequestError`,
    Creator<`${Name}_RequestError_${Feature}`, 'errorMessage', string | undefined>
  >;

/** `suffixedActions<Params, Data>()('GetListData', 'Message')`: the type names the feature at its end. */
export const suffixedActions =
  <Params = undefined, Data = undefined>() =>
  <Name extends string, Feature extends string>(name: Name, feature: Feature) =>
    ({
      [`${name}_RequestStart`]: creator(`${name}_RequestStart_${feature}`, 'params'),
      [`${name}_RequestDoing`]: creator(`${name}_RequestDoing_${feature}`),
      [`${name}_RequestDone`]: creator(`${name}_RequestDone_${feature}`, 'responseData'),
      [`${name}_RequestError`]: creator(`${name}_RequestError_${feature}`, 'errorMessage'),
    }) as SuffixedActions<Name, Feature, Params, Data>;

type WineInfoActions<Name extends string, Params> = Record<
  `${Name}ActionStartCreate`,
  Creator<`${Name}ActionTypes_wrr_start`, 'params', Params>
> &
  Record<`${Name}ActionRequstingCreate`, Creator<`${Name}ActionTypes_wrr_requsting`, 'params', unknown>> &
  Record<`${Name}ActionSuccessCreate`, Creator<`${Name}ActionTypes_wrr_success`, 'params', unknown>> &
  Record<`${Name}ActionErrorCreate`, Creator<`${Name}ActionTypes_wrr_error`, 'params', unknown>>;

/** `wineInfoActions<Params>()('getDataBase')`. "requsting" is part of the action type: don't correct it. */
export const wineInfoActions =
  <Params>() =>
  <Name extends string>(name: Name) =>
    ({
      [`${name}ActionStartCreate`]: creator(`${name}ActionTypes_wrr_start`, 'params'),
      [`${name}ActionRequstingCreate`]: creator(`${name}ActionTypes_wrr_requsting`, 'params'),
      [`${name}ActionSuccessCreate`]: creator(`${name}ActionTypes_wrr_success`, 'params'),
      [`${name}ActionErrorCreate`]: creator(`${name}ActionTypes_wrr_error`, 'params'),
    }) as WineInfoActions<Name, Params>;

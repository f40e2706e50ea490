namespace ZQHDUI;

/// <summary>The page of the <see cref="ZQHDExchangeWindow"/>, which adds the packs to it.</summary>
public sealed partial class ZQHDExchangeNode : EventPage<HDData>
{
    protected override void Show() => Scope.BindBadge(Event.redPointKey, badge);
}

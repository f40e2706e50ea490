using TZHDUI;

namespace Game.Events;

/// <summary>The pigeon's parcels.</summary>
public sealed class TZHDWindow(TZHDData data, string? tab = null) : EventWindow(data, tab)
{
    protected override EventPage? MakePage(string module) => module == HDModule.TZHD ? TZHDRewardNode.CreateInstance() : null;
}

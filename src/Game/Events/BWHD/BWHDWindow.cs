/*
 * Supplies the event window with the bridge's rules text and its two pages. MakePage picks the
 * page by module name, tasks or shop, and answers null for any other name.
 */
using BWHDUI;
using HDUI;

namespace Game.Events;

/// <summary>The bridge that all players repair, and the shop beside it.</summary>
public sealed class BWHDWindow : EventWindow
{
    private readonly BWHDData data;

    public BWHDWindow(BWHDData data, string? tab = null) : base(data, tab)
    {
        this.data = data;
        AddPackages("HDUI");
    }

    protected override string? Rules => data.config.Rules;

    protected override EventPage? MakePage(string module) => module switch
    {
        HDModule.Task => BWHDTaskNode.CreateInstance(),
        HDModule.Reward => HDRewardNode.CreateInstance(),
        _ => null,
    };
}

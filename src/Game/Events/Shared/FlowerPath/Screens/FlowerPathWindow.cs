using FlowerPathUI;

namespace Game.Events;

/// <summary>The window of a flower path event. Each page of <c>activeModule</c> has a tab.</summary>
public abstract class FlowerPathWindow : TicketWindow
{
    protected FlowerPathWindow(FlowerPathData data, string? tab) : base(data, tab) => AddPackages("FlowerPathUI");

    protected override string Rules => "1.每走一站花一张活动券，站上的东西归你。\n2.礼盒可以直接取：路上各站一并付券领取，取完重新开路。\n"
        + "3.走得越多，累计奖励越多。\n4.活动券和兑换券在活动结束后作废。";

    protected override bool ClosesWithRun => ((FlowerPathData)Event).EndsWithRun;

    protected override string BadgeOf(string module) => FlowerPathBadges.KeyOf((FlowerPathData)Event, module);

    protected override EventPage? MakePage(string module) => module == HDModule.Roulette ? MakePath() : base.MakePage(module);

    protected abstract FlowerPathPage MakePath();
}

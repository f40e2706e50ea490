using XMWCUI;

namespace Game.Events
{
    public sealed class XMWCWindow(XMWCData data, string? tab = null) : FlowerPathWindow(data, tab)
    {
        protected override FlowerPathUI.FlowerPathPage MakePath() => XMWCLotteryNode.CreateInstance()!;
    }
}

namespace XMWCUI
{
    public sealed partial class XMWCLotteryNode : FlowerPathUI.FlowerPathPage;
}

using YLXXUI;

namespace Game.Events
{
    public sealed class YLXXWindow(YLXXData data, string? tab = null) : FlowerPathWindow(data, tab)
    {
        protected override FlowerPathUI.FlowerPathPage MakePath() => YLXXLotteryNode.CreateInstance()!;
    }
}

namespace YLXXUI
{
    public sealed partial class YLXXLotteryNode : FlowerPathUI.FlowerPathPage;
}

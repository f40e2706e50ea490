using YLXXUI;

namespace Game.Events
{
    public sealed class YLXXWindow : FlowerPathWindow
    {
        public YLXXWindow(YLXXData data, string? tab = null) : base(data, tab) => AddPackages("RankUI");

        protected override EventPage? MakePage(string module) =>
            module == HDModule.Rank ? YLXXRankNode.CreateInstance() : base.MakePage(module);

        protected override FlowerPathUI.FlowerPathPage MakePath() => YLXXLotteryNode.CreateInstance()!;
    }
}

namespace YLXXUI
{
    public sealed partial class YLXXLotteryNode : FlowerPathUI.FlowerPathPage;
}

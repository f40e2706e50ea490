using EducationUI;
using HDCommonUI;

namespace BWHDUI;

/// <summary>The page with the bridge, drawn as far as it is repaired, and under it the tasks that all players share.</summary>
public sealed partial class BWHDTaskNode : EventTaskPage
{
    private const int PavilionPost = 834;

    /// <summary>X positions at which the drawn deck may end, each behind a post. The first one is the bank.</summary>
    private static readonly int[] Posts = [109, 244, 439, 634, PavilionPost, 1029, 1224, 1334];

    private BWHDData Bridge => (BWHDData)Event;

    protected override void Show()
    {
        Guides = true;
        Above.Add(EventRow.Of<BWHDExchangeNode>(BWHDExchangeNode.URL, row => row.reload(educationNode, Bridge)));
        base.Show();
        Scope.On(rankBtn.Clicked, static () => PopupManager.Instance.ShowWindow<BWHDRankWindow>());
        Scope.Listen(educationData, it => it.BWHDWorkArrived += ShowBridge);
        ShowBridge();
        educationData.AskForBWHDWork();
    }

    private void ShowBridge()
    {
        var end = Posts.Last(post => post <= float.Lerp(Posts[0], Posts[^1], Bridge.Built));
        bridge.FillAmount = end / Width;
        pavilion.Visible = end >= PavilionPost;
        hauler.X = Math.Max(0, end - hauler.Width); // the hauler waits on the bank until the deck is long enough
        builtLabel.Text = LocalizedUtils.Format("已修好{0}%", (int)(100 * Bridge.Built));
    }
}

/// <summary>The row that tells of the points for the store's golden chests, with a button to the store.</summary>
public sealed partial class BWHDExchangeNode
{
    private const int WeaponPoints = 12, GearPoints = 4;

    public void reload(EducationNode educationNode, BWHDData hdData)
    {
        Scope.Renew(educationNode);
        var icon = $"<img src='{Resource.getResourceIcon(hdData.resourceType)}' width=50 height=50 />";
        descLabel.Text = LocalizedUtils.Format(
            "活动期间，开启1次黄金武器宝箱得{0}{1}，开启1次黄金装备宝箱得{2}{3}", icon, Times(WeaponPoints), icon, Times(GearPoints));
        itemNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, hdData.resourceType, WeaponPoints));
        Scope.On(btn.Clicked, () =>
        {
            PopupManager.Instance.HideAllWindow();
            educationNode.GoToStore(StoreUI.StoreMainNode.ChestPageIndex);
        });

        static string Times(int count) => StringConvert.colorString($"x{count}");
    }
}

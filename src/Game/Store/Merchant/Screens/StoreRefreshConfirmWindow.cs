using EducationUI;
using StoreUI;

namespace Game.Store;

/// <summary>A choice with its button.</summary>
/// <param name="Act">Returns whether the window may close.</param>
public sealed record TitleActData(string Title, Func<bool> Act);

/// <summary>Asks how to pay for a refresh of the merchant's shelf, with at most two choices.</summary>
public sealed class StoreRefreshConfirmWindow(List<TitleActData> choices)
    : BattleWindow<RefreshConfirmMainNode, RefreshConfirmNode>
{
    public string desc { get; init; } = "";

    /// <summary>Whether to mention the VIP level without tea breaks.</summary>
    public bool showTipLabel { get; init; }

    protected override void OnInit()
    {
        base.OnInit();
        Count(viewNode.battleResourceNode, Resource.Honor);
        Count(viewNode.battleResourceNode2, Resource.Gem);
        var vip = educationData.vipDataRoot;
        viewNode.showVipTips.SelectedIndex = showTipLabel && vip.level < vip.noAdsLevel ? 1 : 0;
        viewNode.vipDescLabel.Text = LocalizedUtils.Format("VIP{0}可去除广告", vip.noAdsLevel);
        viewNode.contentLabel.Text = desc;
        viewNode.status.SelectedPage = choices.Count > 1 ? "twoButton" : "oneButton";
        foreach (var (choice, button) in choices.Zip([viewNode.btn1, viewNode.btn2]))
        {
            button.Text = choice.Title;
            button.Clicked.Add(() =>
            {
                if (choice.Act())
                    CloseBtnEvent();
            });
        }
    }

    private void Count(BattleResourceNode counter, int resource)
    {
        counter.reload(educationNode, resource);
        counter.btnType.SelectedPage = "normal";
    }
}

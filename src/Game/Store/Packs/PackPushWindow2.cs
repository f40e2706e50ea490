/*
 * Lists packs as cards and counts down until the last of them ends. The cards keep themselves
 * current; the window only runs reloadTimeLabel each second. Its checkbox flips a setting and
 * saves it at once.
 */
using StoreUI;

namespace Game.Store;

/// <summary>Offers several temporary packs, with the remaining time of the longest one.</summary>
public sealed class PackPushWindow2(List<StoreItemData> itemDataList) : BattleWindow<PackPushMainNode2, PackPushNode2>
{
    public List<StoreItemData> itemDataList { get; } = itemDataList;

    private BoolSettingSingleData StaysAway => educationData.settingData.noEduPackPop;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.noPopBtn.Selected = StaysAway.value;
        viewNode.noPopBtn.Clicked.Add(() =>
        {
            StaysAway.setValue(!StaysAway.value);
            educationData.saveSettingData();
        });
        viewNode.nodeList.Fill(itemDataList, (PackPushContentNode card, StoreItemData pack) => card.reload(educationNode, pack));
        Scope.EverySecond(reloadTimeLabel);
    }

    private void reloadTimeLabel()
    {
        // With 10 minutes left on one pack and 60 on another, the label shows 60. If all are in
        // cooldown, no limit is found and the window closes, provided it is Touchable.
        var limits = itemDataList.Select(static pack => pack.cost.limit).Where(static limit => !limit.inCooldown);
        if (limits.MaxBy(static limit => limit.remainTime) is { } longest)
            viewNode.descLabel.Text = PackPushWindow.VanishesIn(longest);
        else if (Touchable)
            CloseBtnEvent();
    }
}
